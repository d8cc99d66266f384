namespace Leaflock.Game;

/// <summary>Red, yellow, green, dark: each tap switches on.</summary>
public sealed class ClickableWishTrafficLights : ClickableWish
{
    internal Sprite _redLight = null!;
    internal Sprite _yellowLight = null!;
    internal Sprite _greenLight = null!;

    public override void StartOnClick()
    {
        if (_redLight.Enabled)
            Switch(_yellowLight, "yellow");
        else if (_yellowLight.Enabled)
            Switch(_greenLight, "green");
        else if (_greenLight.Enabled)
            Switch(null, "off");
        else
            Switch(_redLight, "red");
    }

    public void TurnOffAllLights() => _redLight.Enabled = _yellowLight.Enabled = _greenLight.Enabled = false;

    private void Switch(Sprite? light, string call)
    {
        TurnOffAllLights();
        if (light is not null)
            light.Enabled = true;
        Sound(call);
    }
}
