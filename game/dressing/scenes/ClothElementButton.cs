/*
 * Shows one ClothElementData as a tile and passes a press on through OnTap. Setting ClothData
 * draws it as not worn; UseButton lays the worn look over that and UpdateButton takes it off
 * again, so which tile is chosen is for the caller to remember.
 */
using System.Globalization;

namespace Leaflock.Game;

/// <summary>A tile with something to wear, its price, or the mark that it is worn.</summary>
public sealed class ClothElementButton : ButtonBase
{
    private const float MarkTime = 0.2f;

    internal SceneObject priceHolder = null!;
    internal Label price = null!;
    internal Image icon = null!;
    internal Color priceColor = Color.White;
    internal SceneObject _selectedIcon = null!;
    internal Image _tile = null!;
    internal Picture? _usualTile, _chosenTile;
    internal ClothElementData? data;

    public event Action<ClothElementButton>? OnTap;

    public ClothElementData? ClothData
    {
        get => data;
        set
        {
            data = value;
            UpdateButton();
        }
    }

    /// <summary>As something that isn't worn.</summary>
    public void UpdateButton()
    {
        // An emptied tile keeps its last look.
        if (data is null)
            return;

        icon.Picture = data.GetIcon;
        _selectedIcon.Active = false;
        _tile.Picture = _usualTile;
        priceHolder.Active = data.IsLocked;
        // Something locked but not paid for shows the holder, with its text left as it was.
        if (!priceHolder.Active || !data.IsPaid)
            return;

        price.Text = data.GetPrice.ToString(CultureInfo.InvariantCulture);
        price.Tint = priceColor;
    }

    /// <summary>As what is worn.</summary>
    public void UseButton()
    {
        priceHolder.Active = false;
        _selectedIcon.Active = true;
        _tile.Picture = _chosenTile;
        // From nothing, so that the mark is seen to grow.
        _selectedIcon.LocalScale = default;
        _selectedIcon.ScaleTo(1, MarkTime);
    }

    /// <summary>It costs more than there is.</summary>
    public void Refuse()
    {
        // A shake still running is brought to its end first; otherwise quick taps would start the
        // next from a shifted place and the holder would wander.
        priceHolder.KillTweens(complete: true);
        priceHolder.PunchPlace(new System.Numerics.Vector2(12, 0), 0.4f);
    }

    protected override void PressHandler() => OnTap?.Invoke(this);
}
