using System.Numerics;

namespace Leaflock.Game;

/// <summary>A hand points at one button after another and waits until each was tapped.</summary>
public sealed class DressingUpTutorial : Component
{
    internal SceneObject _hinterObject = null!;
    internal Camera? _camera;
    internal HintStage[] _stages = [];
    internal int _curHintIndex;
    private HintStage? _shown;

    public event Action? OnTutorialComplete;

    public void InitTutorials(HintObject[] hints)
    {
        _camera = Camera.Main;
        _stages = [.. hints.Select(static hint => new HintStage(hint))];
        foreach (HintStage stage in _stages)
            stage.OnHintComplete += NextStage;
    }

    public void StartTutorial() => NextStage(_stages[0]);

    /// <param name="stage">The one that is done.</param>
    public void NextStage(HintStage stage)
    {
        ShowHand(null);
        stage.SetInteractible(false);
        if (_curHintIndex >= _stages.Length)
        {
            CompleteTutorial();
            return;
        }

        this.Wait(stage.GetDelay, () =>
        {
            HintStage next = _stages[_curHintIndex++];
            next.SetInteractible(true);
            ShowHand(next);
            next.Init();
        });
    }

    public void CompleteTutorial() => OnTutorialComplete?.Invoke();

    protected override void OnInitialized() => _hinterObject.Active = false;

    /// <summary>What it points at may still be on its way.</summary>
    protected override void OnLateFrame()
    {
        if (_shown is not null)
            _hinterObject.Place = _shown.GetHintPosition();
    }

    private void ShowHand(HintStage? stage)
    {
        _shown = stage;
        _hinterObject.Active = stage is not null;
        OnLateFrame();
    }

    /// <summary>A button to be tapped.</summary>
    /// <param name="_hintTransform">Where the hand points.</param>
    /// <param name="_completeDelay">Seconds from its tap to the next one.</param>
    public sealed record HintObject(Button _hintTarget, SceneObject _hintTransform, float _completeDelay);

    /// <summary>One step of the guide.</summary>
    public sealed class HintStage
    {
        private Button _hintTarget = null!;
        private SceneObject _hintTransform = null!;
        private float _completeDelay;

        public HintStage(HintObject hint) => SetTarget(hint);

        public event Action<HintStage>? OnHintComplete;

        public float GetDelay => _completeDelay;

        public void Init() => _hintTarget.OnClick += OnHintPress;

        public void OnHintPress()
        {
            _hintTarget.OnClick -= OnHintPress;
            OnHintComplete?.Invoke(this);
        }

        public void SetTarget(HintObject hint) => (_hintTarget, _hintTransform, _completeDelay) = hint;

        public void SetInteractible(bool value) => _hintTarget.Interactable = value;

        public Vector2 GetHintPosition() => _hintTransform.Place;
    }
}
