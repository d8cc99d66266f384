using System.Numerics;

namespace Leaflock.Game.DressingUpScene;

/// <summary>Those who are dressed one after another: one stands in front, the others wait in the shade until it is their turn.</summary>
public sealed partial class CharactersChanger : Component, IPointerDown
{
    internal bool isInteractible;
    internal float changeTime = 0.2f;
    internal Color activeColor = Color.White, diactiveColor = Color.White;
    internal SceneObject showPoint = null!;
    internal SwitchCharacter[] characters = [];
    internal int curCharacterIndex;

    /// <summary>How one stands in front, and while waiting. Without it everybody keeps size and order.</summary>
    internal Standing? _front, _waiting;

    /// <summary>Heard when the one in front is only tickled.</summary>
    internal SoundChoice? _tickled;

    public event Action<CharactersChanger>? OnCharacterChange;

    /// <summary>Whether a tap on the one in front calls the next. Otherwise he is just glad of it.</summary>
    public bool IsInteractible
    {
        get => isInteractible;
        set => isInteractible = value;
    }

    public int GetCurCharacterIndex => curCharacterIndex;

    public AppereanceCharacter GetCurrentCharacter => characters[curCharacterIndex].GetCharacter;

    public AppereanceCharacter[] GetAllCharacters => [.. characters.Select(static one => one.GetCharacter)];

    public void Initialize()
    {
        for (int i = 0; i < characters.Length; i++)
            if (i == curCharacterIndex)
                characters[i].Show(showPoint.Place, changeTime, activeColor, _front);
            else
                characters[i].Hide(changeTime, diactiveColor, _waiting);
    }

    public void ChangeCharacter()
    {
        UpdateIndex();
        Initialize();
        OnCharacterChange?.Invoke(this);
    }

    /// <summary>For a button.</summary>
    public void PressHandler() => ChangeCharacter();

    /// <summary>Moves nobody.</summary>
    public void UpdateIndex() => curCharacterIndex = (curCharacterIndex + 1) % characters.Length;

    /// <summary>The one in front is glad of something new to wear.</summary>
    public void PlayCheckAnimation(ClothTypes type) => characters[curCharacterIndex].PlayCheckAnimation(type);

    /// <summary>All of them at once.</summary>
    public void Cheer()
    {
        foreach (SwitchCharacter one in characters)
            one.Cheer();
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (PauseManager.IsPaused)
            return;

        if (isInteractible)
        {
            ChangeCharacter();
            return;
        }

        RoomSounds.Instance.Play(_tickled);
        PlayCheckAnimation(ClothTypes.hat);
    }

    /// <param name="Size">Less than 0 looks to the left.</param>
    public readonly record struct Standing(float Size, int Order, RigView View = RigView.Side);
}
