/*
 * Add hangs a finished button under _parent and remembers it, and ClearAll destroys what was
 * remembered. The list is made in OnInitialized, so neither may be called earlier.
 */
namespace Leaflock.Game;

/// <summary>Holds buttons that somebody else makes and listens to.</summary>
public class UISelectVariationsPanel : DefaultMovePanel
{
    internal SceneObject _parent = null!;
    private List<UIButtonBase> _activeButtons = null!;

    public static UISelectVariationsPanel? Instance { get; private set; }

    public void Add(UIButtonBase button)
    {
        button.Owner.SetParent(_parent, keepPlace: false);
        _activeButtons.Add(button);
    }

    public void ClearAll()
    {
        foreach (UIButtonBase button in _activeButtons)
            button.Owner.Destroy();
        // Otherwise the next call would destroy the same buttons again.
        _activeButtons.Clear();
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Instance = this;
        _activeButtons = [];
    }
}
