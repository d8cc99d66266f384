using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Leaflock.Host;

/// <summary>
/// The player's folder in the hands of one game: two would write over each other's afternoon. The system holds the lock and
/// lets go when the game ends, however it does.
/// </summary>
public sealed class FolderClaim : IDisposable
{
    private const string FileName = "playing.lock";

    /// <summary>How often a game that doesn't answer is asked. It may just be starting or closing, on a slow disk too.</summary>
    private const int Patience = 50;

    /// <summary>Milliseconds to hear an answer, and as many until the next time.</summary>
    private const int Moment = 200;

    /// <summary>What the system says of a file that another program has locked.</summary>
    private static readonly int Taken = OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsMacOS() ? 35 : 11;

    private readonly FileStream? _lock;
    private readonly string _door;
    private readonly CancellationTokenSource _end = new();
    private Task _answering = Task.CompletedTask;

    private FolderClaim(FileStream? file, string door) => (_lock, _door) = (file, door);

    /// <summary>None when another game plays with the folder. A folder that can't be locked is free for all.</summary>
    /// <param name="isAnswered">The other game has heard of it, and shows itself.</param>
    public static FolderClaim? Take(string folder, out bool isAnswered)
    {
        // Some systems allow no more than a few dozen letters.
        string door = "leaflock-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(folder))))[..16];
        for (int left = Patience, answers = 0; ; left--)
        {
            isAnswered = answers == 2;
            if (TryLock(folder, out FileStream? file))
                return new FolderClaim(file, door);
            if (left == 0 || isAnswered)
                return null;

            // One that has answered is asked once more: the player may be just about to close it.
            if (KnockAsync(door).Result)
                answers++;
            Thread.Sleep(Moment);
        }
    }

    /// <summary>
    /// From now on this runs whenever another start finds the folder taken, on any thread. False from a game that closes: it
    /// answers no more, so that the other one waits for the folder.
    /// </summary>
    public void Answer(Func<Task<bool>> comes) => _answering = Task.Run(async () =>
    {
        try
        {
            await using NamedPipeServerStream door = new(_door, PipeDirection.Out, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            await door.WaitForConnectionAsync(_end.Token);
            while (await comes().WaitAsync(_end.Token))
            {
                Say(door);
                door.Disconnect();
                await door.WaitForConnectionAsync(_end.Token);
            }
        }
        catch (Exception)
        {
            // Closed, or no door can be made: then nobody is called, but the folder is locked all the same.
        }
    });

    public void Dispose()
    {
        _end.Cancel();
        _answering.Wait(); // the door leaves no trace either
        _lock?.Dispose();
    }

    private static bool TryLock(string folder, out FileStream? file)
    {
        file = null;
        try
        {
            Directory.CreateDirectory(folder);
            file = new FileStream(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Anything else means that no lock can be made here: a full disk, a protected folder.
            return error.HResult != Taken;
        }
    }

    private static void Say(NamedPipeServerStream door)
    {
        try
        {
            door.WriteByte(1);
            if (OperatingSystem.IsWindows())
                door.WaitForPipeDrain(); // there, what is unread goes with the connection
        }
        catch (IOException)
        {
            // Who asked didn't wait for the answer.
        }
    }

    /// <summary>Whether the other game has heard it. One that has just been killed may still open the door, but says nothing.</summary>
    private static async Task<bool> KnockAsync(string door)
    {
        try
        {
            using CancellationTokenSource patience = new(Moment);
            await using NamedPipeClientStream client = new(".", door, PipeDirection.In, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            await client.ConnectAsync(patience.Token);
            return await client.ReadAsync(new byte[1], patience.Token) > 0;
        }
        catch (Exception)
        {
            return false; // nobody is there, or no door can be made
        }
    }
}
