using System.Globalization;
using System.Runtime.InteropServices;
using Leaflock.Host.Window;

namespace Leaflock.App;

/// <summary>The last words of a game that can't go on: a dated file, and a message that tells where it lies.</summary>
internal sealed class CrashFile
{
    private readonly string _folder;
    private readonly bool _silent;

    /// <param name="folder">The player's own.</param>
    /// <param name="silent">Without the message: nobody is there to close it.</param>
    public CrashFile(string folder, bool silent)
    {
        _silent = silent;
        _folder = Path.Combine(folder, "crashes");

        // Other threads have nobody above them who could catch.
        AppDomain.CurrentDomain.UnhandledException += (_, e) => Write(e.ExceptionObject);
    }

    public void Write(object error)
    {
        DateTime now = DateTime.Now;
        string file = Path.Combine(_folder, string.Create(CultureInfo.InvariantCulture, $"crash {now:yyyy-MM-dd HH-mm-ss}.txt"));
        string text = string.Create(CultureInfo.InvariantCulture,
            $"{now:yyyy-MM-dd HH:mm:ss}\n{RuntimeInformation.OSDescription}, {RuntimeInformation.FrameworkDescription}\n\n{error}\n");
        Console.Error.WriteLine(text);
        try
        {
            Directory.CreateDirectory(_folder);
            File.WriteAllText(file, text);
        }
        catch (Exception unwritable) when (unwritable is IOException or UnauthorizedAccessException)
        {
            file = text; // a full disk: the message itself has to do
        }

        if (_silent)
            return;
        GameWindow.Tell("Leaflock House", GameWindow.SystemLanguage == "ru"
            ? $"Игра неожиданно закрылась. Что случилось, записано здесь:\n{file}"
            : $"The game had to close. What happened is written here:\n{file}");
    }
}
