/*
 * Shows one view at a time and remembers one step for the way back. ShowView moves the current
 * view into _lastView, ShowLastView returns to it or closes all from the themes, and HideView
 * empties both fields so that the next opening starts without a past.
 */
namespace Leaflock.Game;

// From the themes to the scenes and back.
public sealed partial class SceneDebugger
{
    internal SceneObject _blocker = null!;
    internal SceneObject _mainView = null!;
    internal SceneObject _themesView = null!;
    private SceneObject? _currentView;
    private SceneObject? _lastView;

    public void ShowView(SceneObject view)
    {
        _blocker.Active = true;
        _mainView.Active = true;
        if (_currentView is not null)
        {
            _lastView = _currentView;
            _currentView.Active = false;
        }

        _currentView = view;
        view.Active = true;
    }

    /// <summary>Back; from the themes back to the game.</summary>
    public void ShowLastView()
    {
        if (_currentView is null)
            return;

        _currentView.Active = false;
        if (_currentView == _themesView)
        {
            HideView();
            return;
        }

        // From the themes to a list, _lastView is the themes; a second step back then meets the
        // branch above and closes.
        _currentView = _lastView;
        if (_currentView is not null)
            _currentView.Active = true;
    }

    public void HideView()
    {
        _blocker.Active = false;
        if (_currentView is not null)
            _currentView.Active = false;
        _mainView.Active = false;
        _currentView = _lastView = null;
    }
}
