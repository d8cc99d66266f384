/*
 * Declares sealed subclasses in a namespace of their own, nearly all named like the framework type
 * they extend. Behaviour comes from the base classes, so a change there reaches these types too.
 * Code in Leaflock.Game that uses a bare name such as WarningPanel means the base class, not the
 * one here.
 */
namespace Leaflock.Game.Linker;

// Templates and settings hold the framework's components under these names; they add nothing of their own.

public sealed class ServiceMessage : Game.ServiceMessage;

/// <summary>
/// The "Game." qualifier is required: within this namespace the bare name would mean the class
/// being declared, which cannot inherit from itself.
/// </summary>
public sealed class WarningPanel : Game.WarningPanel;

public sealed class Alignment : Game.Alignment
{
    internal LinkerWarning lm;
}

public sealed class CanvasBlocker : Game.CanvasBlocker
{
    internal LinkerWarning lm;
}

public sealed class DialoguePanel : Game.DialoguePanel
{
    internal LinkerWarning lm;
}

public sealed class LanguageTextKey : Game.LanguageTextKey
{
    internal LinkerWarning lm;
}

public sealed class PausePanel : Game.PausePanel
{
    internal LinkerWarning lm;
}

public sealed class PointerClickHandler : Game.PointerClickHandler
{
    internal LinkerWarning lm;
}

public sealed class QuitMenu : Game.QuitMenu
{
    internal LinkerWarning lm;
}

/// <summary>A plain panel, not the game's settings panel.</summary>
public sealed class SettingsPanel : Game.DialoguePanel
{
    internal LinkerWarning lm;
}

public sealed class SlidingPanel : Game.SlidingPanel
{
    internal LinkerWarning lm;
}

public sealed class SmartAspectRatio : Game.SmartAspectRatio;

public sealed class ServiceFade : Game.ServiceFade;

public sealed class EditorKelmoSettingsData : Game.EditorKelmoSettingsData;

/// <summary>
/// The only type here whose name differs from its base class.
/// </summary>
public sealed class ProjectSettingsContainer : KelmoSettingsData;
