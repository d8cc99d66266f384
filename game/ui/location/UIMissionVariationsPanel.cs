/*
 * Offers one button per mission and reports the one that was pressed. AddMissionsVariations opens
 * the panel, drops the earlier buttons and spawns new ones; a press then runs through
 * HandleSelected to OnMissionSelected, and the panel closes. The lists are made in OnInitialized,
 * so that has to come first.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets the player choose how to do a mission.</summary>
public class UIMissionVariationsPanel : DefaultMovePanel
{
    internal SceneObject _buttonsPivot = null!;
    private List<MissionVariationButton> _activeButtons = null!;
    private List<MissionVariationButton> _spawnedButtons = null!;

    public static UIMissionVariationsPanel? Instance { get; private set; }

    public event Action<MissionVariationButton>? OnMissionSelected;

    public void AddMissionsVariations(List<MissionSO> variations)
    {
        Show();
        ResetButtons();
        foreach (MissionSO variation in variations)
            InitButton(SpawnButton(variation), variation);
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Instance = this;
        _activeButtons = [];
        _spawnedButtons = [];
    }

    private MissionVariationButton SpawnButton(MissionSO variation)
    {
        // The mission's item must be a MissionVariationButton, or the cast throws.
        MissionVariationButton button = (MissionVariationButton)variation._uIMissionsPanelItemBase!.Spawn(_buttonsPivot);
        button.Owner.LocalScale = Vector3.One;
        _spawnedButtons.Add(button);
        return button;
    }

    private void InitButton(MissionVariationButton button, MissionSO variation)
    {
        button.Init(variation);
        _activeButtons.Add(button);
        button.OnMissionButtonPressed += HandleSelected;
    }

    private void HandleSelected(MissionVariationButton button)
    {
        // Listeners hear of the choice before the panel hides and the buttons are dropped.
        OnMissionSelected?.Invoke(button);
        Hide();
        ResetButtons();
    }

    private void ResetButtons()
    {
        foreach (MissionVariationButton button in _activeButtons)
        {
            button.Hide();
            // Without this a dropped button could still report a choice.
            button.OnMissionButtonPressed -= HandleSelected;
        }

        _activeButtons = [];
    }
}
