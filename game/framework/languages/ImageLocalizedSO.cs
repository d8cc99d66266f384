namespace Leaflock.Game;

/// <summary>Pictures with writing, in the player's language. One that was never drawn in it gives none.</summary>
public class ImageLocalizedSO<T> where T : struct, Enum
{
    internal List<LocalizedParam<T>> _localizedParams = [];

    public List<LocalizedParam<T>> LocalizedParams => _localizedParams;

    public ImageLocalizedParamPair? GetPair(T key)
    {
        Languages.Language language = LocalizationManager.GetLanguage();
        return _localizedParams.Find(entry => entry.textMessageEnum.Equals(key))?.localizedParamPairs.Find(pair => pair.language == language);
    }

    public Picture? GetSprite(T key) => GetPair(key)?.sprite;
}
