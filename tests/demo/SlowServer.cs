/*
 * Serves HTTP requests from a dictionary of files in memory and lets each body trickle out frame
 * by frame. SendAsync answers at once with headers and a Trickle stream; the delay arises only
 * when the body is read.
 */
using System.Net;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Answers in place of the network, a little more with each frame.</summary>
internal sealed class SlowServer(IReadOnlyDictionary<string, byte[]> files, int bytesPerFrame) : HttpMessageHandler
{
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
    {
        // The address must equal a key exactly as it was written in the request; anything else
        // gets a 404.
        if (!files.TryGetValue(request.RequestUri!.OriginalString, out byte[]? bytes))
            return Task.FromResult(new HttpResponseMessage(HttpStatusCode.NotFound));

        HttpResponseMessage answer = new(HttpStatusCode.OK) { Content = new StreamContent(new Trickle(bytes, bytesPerFrame)) };
        answer.Content.Headers.ContentLength = bytes.Length;
        return Task.FromResult(answer);
    }

    private sealed class Trickle(byte[] bytes, int perFrame) : MemoryStream(bytes)
    {
        /// <summary>
        /// Each read waits for one frame, then returns at most perFrame bytes. With 1000 bytes and
        /// 300 per frame, the reads give 300, 300, 300, 100 and finally 0 for the end.
        /// </summary>
        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken end = default)
        {
            TaskCompletionSource frame = new();
            Stage.Current.NextFrame(() => GoOn(frame));
            await frame.Task.ConfigureAwait(false);
            end.ThrowIfCancellationRequested();
            return Read(buffer.Span[..Math.Min(buffer.Length, perFrame)]);
        }

        /// <summary>Right here: another thread would fall behind frames that are drawn faster than they are shown.</summary>
        private static void GoOn(TaskCompletionSource frame)
        {
            // Without a context, SetResult runs the waiting read inline on this thread; with a
            // custom one, the continuation would go to the thread pool. The old context is put
            // back afterwards.
            SynchronizationContext? context = SynchronizationContext.Current;
            SynchronizationContext.SetSynchronizationContext(null);
            frame.SetResult();
            SynchronizationContext.SetSynchronizationContext(context);
        }
    }
}
