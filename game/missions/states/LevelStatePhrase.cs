namespace Leaflock.Game;

/// <summary>Somebody says a line when a step begins, as soon as everybody else is silent.</summary>
public sealed class LevelStatePhrase : Component
{
    private const int PressIsHarmless = 2;

    /// <summary>For authors.</summary>
    internal List<string> _debugDesctiption = [];
    internal List<string> _phrases = [];
    internal CharacterType _characterType;
    internal LevelStateBase _levelStateBase = null!;
    internal string _debugDescriptionPhraseSingle = "";

    /// <summary>For the variant in which circles are tapped.</summary>
    internal string _phraseSingle = "";

    protected override void OnConfigure() => _levelStateBase ??= Owner.Get<LevelStateBase>()!;

    protected override void OnEnabled() => _levelStateBase.OnStateStarted += Speak;

    protected override void OnDisabled() => _levelStateBase.OnStateStarted -= Speak;

    private void Speak(LevelStateBase state) => Run(_characterType.IeSay(ChoosePhrase));

    private string ChoosePhrase()
    {
        bool isSingle = DragZonesShowABTest.Remote_AB_targets_click == PressIsHarmless && _phraseSingle.Length > 0;
        return isSingle ? _phraseSingle : Utils.GetRandomElement(_phrases);
    }
}
