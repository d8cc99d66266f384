/*
 * Collects traced log lines, keeps them as records and as one text of limited length, and opens
 * the panel that shows them. OnInitialized builds the panel only in debug mode, and OnEnabled
 * listens only if there is one, so it counts on running second. Take filters a line, appends it
 * and raises _hasNews; OnLateFrame passes the text on to the label while the panel is open. The
 * lock on _logs guards both the list and _builder, because lines may come from other threads.
 */
using System.Text;
using Leaflock.Game;
using Leaflock.Host;
using Buffer = Leaflock.Game.Buffer;

namespace Dravnik.Debuging;

/// <summary>Shows testers the log over the game. It opens with a button, and only what happens from its creation on is in it.</summary>
public sealed partial class CustomConsole : Component
{
    private const int LongestText = 14000;
    /// <summary>
    /// Must not exceed LongestText, or Remove could be asked for more than there is. A text of
    /// 26000 characters shrinks to 21000, 16000 and then 11000. Only the text is cut: _logs keeps
    /// its entries, and Rebuild starts from them.
    /// </summary>
    private const int CutAway = 5000;

    internal bool Show;
    /// <summary>
    /// Take drops other types before they are stored, so a type added later shows only lines that
    /// come after that.
    /// </summary>
    internal List<LogType> Filter = [LogType.Warning, LogType.Exception, LogType.Log];
    private readonly List<Log> _logs = [];
    private readonly StringBuilder _builder = new();
    private OverlayStyle? _buttonStyle;
    private Label? _textUi;
    private SceneObject? _canvasContainer;
    private bool _collapse;
    /// <summary>
    /// Volatile because OnLateFrame reads it without the lock while other threads may set it.
    /// </summary>
    private volatile bool _hasNews;

    /// <summary>Lines that repeat the one before are shown once.</summary>
    public bool Collapse
    {
        get => _collapse;
        set
        {
            if (_collapse == value)
                return;

            _collapse = value;
            // Repeats are left out while the text is written, so a text made under the old setting
            // can't be adjusted, only composed again.
            Rebuild();
        }
    }

    protected override void OnInitialized()
    {
        if (!Buffer.DebugEnabled)
            return;

        // Before BuildPanel, whose switch takes its first state from here.
        Collapse = true;
        _canvasContainer = BuildPanel();
        _canvasContainer.Active = Show;
        Owner.Children.Add(_canvasContainer);
        if (Stage.Current.Find<EventSystem>() is null)
            Owner.Children.Add(new SceneObject("EventSystem") { Components = { new EventSystem() } });
    }

    protected override void OnEnabled()
    {
        // No panel means that debug mode was off at the start; then nothing is collected.
        if (_canvasContainer is not null)
            Leaflock.Host.Log.OnTracedLine += Take;
    }

    protected override void OnLateFrame()
    {
        if (!Buffer.DebugEnabled)
            return;

        DrawButton();

        // However many lines came, the text is laid out once, and only where somebody sees it.
        if (Show && _hasNews)
            ShowText();
    }

    protected override void OnDisabled() => Leaflock.Host.Log.OnTracedLine -= Take;

    /// <summary>
    /// The panel, and the event system if one was added, are children of the owner and go with it.
    /// </summary>
    protected override void OnDestroyed() => Owner.Destroy();

    public void ClearLog()
    {
        lock (_logs)
        {
            _logs.Clear();
            _builder.Clear();
            // Without this the old text would stay on the screen until another line came.
            _hasNews = true;
        }
    }

    /// <summary>Also from other threads.</summary>
    private void Take(LogLevel level, string text, string stackTrace)
    {
        LogType type = TypeOf(level);
        if (!Filter.Contains(type))
            return;

        lock (_logs)
        {
            Log log = new(text, stackTrace, type);
            // Appended before it is added: afterwards the last entry would be the line itself, and
            // collapsing would swallow it.
            Append(log, _logs.Count > 0 ? _logs[^1] : null);
            _logs.Add(log);
        }
    }

    private void Rebuild()
    {
        lock (_logs)
        {
            _builder.Clear();
            for (int i = 0; i < _logs.Count; i++)
                Append(_logs[i], i > 0 ? _logs[i - 1] : null);
            _hasNews = true;
        }
    }

    private void Append(Log log, Log? before)
    {
        // Only the message counts, not type or stack trace, and only the entry directly before: A,
        // A, B, A is shown as A, B, A.
        if (_collapse && before?.Message == log.Message)
            return;

        (string open, string close) = log.Type switch
        {
            LogType.Error => ("【ERROR】: ", ""),
            LogType.Assert => ("【ASSERT】: ", ""),
            LogType.Warning => ("<color=yellow>【WARNING】: ", "</color>"),
            LogType.Exception => ("<color=red>【EXCEPTION】: ", "</color>"),
            _ => ("【LOG】: ", ""),
        };
        // The colour closes after the message, so the stack trace keeps the label's own.
        _builder.Append(open).Append('\n').Append(log.Message).Append(close).Append('\n').Append(log.StackTrace).Append('\n');

        // Again and again: one message alone may be longer than what is cut away.
        while (_builder.Length > LongestText)
            _builder.Remove(0, CutAway);
        _hasNews = true;
    }

    private void DrawButton()
    {
        (float width, float height) = (Device.Screen.X, Device.Screen.Y);
        // Grows with the screen and is cut to a whole number: 23 at a height of 630, 46 at 1260.
        int size = (int)(height * 23 / 630);
        // Also true in the first frame, when there is no style yet. Afterwards a new one is made
        // only when the size changes.
        if (_buttonStyle?.FontSize != size)
            _buttonStyle = new OverlayStyle { FontSize = size, SmallestSize = 8, Ground = Ink.Fade(0.75f), Plate = Pictures.Get("ui/plate") };
        if (!Stage.Current.Overlay.Button(new Rect(0.4f * width, 0.01f * height, 0.1f * width, 0.06f * height), "Console", _buttonStyle))
            return;

        Show = !Show;
        if (_canvasContainer.IsAlive())
            _canvasContainer.Active = Show;
    }

    /// <summary>
    /// A level without a case of its own counts as an error.
    /// </summary>
    private static LogType TypeOf(LogLevel level) => level switch
    {
        LogLevel.Plain => LogType.Log,
        LogLevel.Warning => LogType.Warning,
        LogLevel.Assertion => LogType.Assert,
        LogLevel.Exception => LogType.Exception,
        _ => LogType.Error,
    };
}
