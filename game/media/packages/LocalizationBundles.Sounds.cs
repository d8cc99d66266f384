using System.Collections;
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

public sealed partial class LocalizationBundles
{
    /// <summary>Takes all sounds out of a package, beside the game thread. The next change of scene waits for it.</summary>
    private sealed class LoadAudioAsync(LocalizationBundles handler, Language lang)
    {
        private readonly bool localized = lang != Language.None;

        public void Load(Package bundle)
        {
            // The old voices go with their package. Whoever wants them back has to fetch them.
            if (localized)
                handler.loaded_lang = Language.None;
            SceneLoaderBase.AddLoadable(new LoadableObject.LoadableEnumerator(IeRead(bundle), $"Sounds of {bundle}").LoadAsync());
        }

        private IEnumerator IeRead(Package bundle)
        {
            Task<SoundClip[]> reading = Background.Run(bundle.All<SoundClip>);
            while (!reading.IsCompleted)
                yield return null;

            // Else another language has come meanwhile.
            if (!bundle.IsUnloaded)
                BufferClips(reading.Result);
        }

        private void BufferClips(SoundClip[] clips)
        {
            Dictionary<string, SoundClip> table = localized ? handler.language_sounds : handler.nonlanguage_sounds;
            if (clips.Length == 0)
                KelmoDebug.Localization.Error((localized ? "Localized" : "Non-Localized") + " AssetBundle have no AudioClips");
            else
                table.Clear();
            foreach (SoundClip clip in clips)
                AddSound(clip, table);

            // The player may want another one by now: then that is his choice, and this only speaks until it comes.
            if (localized)
                handler.SetReadyLanguage(lang, save: lang == handler.target_lang);
        }
    }
}
