using System.Numerics;

namespace Leaflock.Game;

/// <summary>A drawer of the scene that slides in from an edge of the picture. Its buttons wait until it has arrived.</summary>
public sealed class PullOutElement : Component
{
    internal bool isShown;
    internal float _moveTime = 1;
    internal Direction _showFrom = Direction.Right;
    internal List<Control> _buttons = [];

    /// <summary>In sizes of the panel, from the edge; outwards at the sides, upwards at top and bottom.</summary>
    internal float _showOffset = -1;
    internal float _hideOffset = 3;

    /// <summary>The scale at which the offsets count once.</summary>
    internal float _startScale = 1;
    private Vector3 _showPosition;
    private Vector3 _hidePosition;

    /// <summary>Before it counts as shown, so that the others can be put away.</summary>
    public event Action<PullOutElement>? OnShow;
    public event Action<PullOutElement>? OnHide;
    public event Action? OnShowComplete;
    public event Action? OnHideComplete;

    public enum Direction { Right, Left, Top, Bottom }

    public bool IsShown => isShown;

    protected override void OnFirstFrame()
    {
        _showPosition = GetVectorDirection(_showFrom, _showOffset);
        _hidePosition = GetVectorDirection(_showFrom, _hideOffset);
        Owner.Position = isShown ? _showPosition : _hidePosition;
    }

    public void Show()
    {
        if (isShown)
            return;

        OnShow?.Invoke(this);
        isShown = true;
        _showPosition = GetVectorDirection(_showFrom, _showOffset);
        Slide(_showPosition, () => OnShowComplete?.Invoke());
    }

    public void Hide()
    {
        if (!isShown)
            return;

        OnHide?.Invoke(this);
        isShown = false;
        _hidePosition = GetVectorDirection(_showFrom, _hideOffset);
        Slide(_hidePosition, () => OnHideComplete?.Invoke());
    }

    public void Toogle()
    {
        if (isShown)
            Hide();
        else
            Show();
    }

    public void BlockButtons(bool block)
    {
        foreach (Control button in _buttons)
            button.Interactable = !block;
    }

    public void AddButton(Control button) => _buttons.Add(button);

    public List<Control> GetButtons() => _buttons;

    /// <summary>The place at an edge of the picture as it is now.</summary>
    public Vector3 GetVectorDirection(Direction direction, float offset)
    {
        Vector3 now = Owner.Position;
        float away = Owner.LocalScale.X * offset / _startScale;
        return direction switch
        {
            Direction.Right => now with { X = SafeAreaContainer.right + away },
            Direction.Left => now with { X = SafeAreaContainer.left - away },
            Direction.Top => now with { Y = SafeAreaContainer.top - away },
            Direction.Bottom => now with { Y = SafeAreaContainer.bottom + away },
            _ => new Vector3(0, 0, now.Z),
        };
    }

    private void Slide(Vector3 to, Action arrived)
    {
        BlockButtons(true);
        Owner.KillTweens();
        Owner.MoveTo(new Vector2(to.X, to.Y), _moveTime).OnComplete(() =>
        {
            arrived();
            BlockButtons(false);
        });
    }
}
