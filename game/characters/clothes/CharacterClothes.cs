/*
 * Lets somebody at the keyboard dress a person and swap the sheet it is drawn from. OnFrame turns
 * keys into calls on the CharacterSkinController beside it, which does the dressing, while Redraw
 * gives the figure a new rig. The default sheet returns when the component is destroyed.
 * EditorPhotoReadyCharMaker is separate and only places a character.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Tries out clothes by keys, while they are being drawn.</summary>
public sealed class CharacterClothes : Component
{
    /// <summary>
    /// The place of a key is the index into _params: Q puts on the first item, R the fourth.
    /// </summary>
    private static readonly Key[] _keys = [Key.Q, Key.W, Key.E, Key.R];

    internal List<Param> _params = [];
    internal RigData? DEFAULTatlasAsset;
    internal RigData? atlasAsset;
    internal ClothesParams? clothesParams;
    private CharacterSkinController _controller = null!;
    private Figure? _skeleton;

    protected override void OnInitialized() =>
        (_controller, _skeleton) = (Owner.Get<CharacterSkinController>()!, Owner.GetBelow<Figure>(alsoInactive: true));

    protected override void OnFrame()
    {
        for (int i = 0; i < _keys.Length; i++)
            if (Stage.Current.Input.Pressed(_keys[i]))
                SetClothes(i);
        if (Stage.Current.Input.Pressed(Key.X) && clothesParams is not null)
            _controller.Equip(clothesParams);
        if (Stage.Current.Input.Pressed(Key.Z))
            Run(SetHardcore());
    }

    protected override void OnDestroyed() => Redraw(DEFAULTatlasAsset);

    public void Equip1() => SetClothes(0);

    public void Equip2() => SetClothes(1);

    public void Equip3() => SetClothes(2);

    private void SetClothes(int index)
    {
        // With two items in the list, E and R do nothing.
        if (index >= _params.Count)
            return;

        Param param = _params[index];
        _controller.Equip(param.clothesParams);
        _controller.Owner.Get<ICustomOverrideMaterial>()?.Override(param.referenceMaterial, param.newMaterial, "");
    }

    /// <summary>Draws the whole person from another sheet.</summary>
    private IEnumerator SetHardcore()
    {
        // The new rig has to come first, because Equip dresses the rig that the figure holds at
        // that moment.
        Redraw(atlasAsset);
        if (clothesParams is not null)
            _controller.Equip(clothesParams);
        yield return Wait.EndOfFrame;
    }

    private void Redraw(RigData? data)
    {
        // PersonGraph.Start notices the exchanged rig, moves its event handler over and starts the
        // resting loop if the body plays nothing.
        if (data is not null && _skeleton?.Rig is { } rig)
            _skeleton.Rig = new Rig(data, rig.Person);
    }

    /// <summary>An item, and a colour of it to exchange.</summary>
    public sealed record Param(ClothesParams clothesParams, SkinMaterial? referenceMaterial, SkinMaterial? newMaterial);
}

/// <summary>Places a person before the photo camera.</summary>
public sealed class EditorPhotoReadyCharMaker : Component
{
    internal PhotoMakerCamera.PhotoCamera? _photoCamera;

    public void InitChar(Characters.Character character)
    {
        character.Owner.SetParent(Owner);
        // Counted from the new parent, so it must follow SetParent.
        character.Owner.LocalPosition = default;
    }
}
