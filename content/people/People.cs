/*
 * Defines the six people who walk about in rooms, and the skeleton that they share with panels,
 * clothes and the rating scene. BeginToRead may start parsing the rig in the background; whoever
 * first needs Rig then waits for that task, or reads the file at once if none was started. Each
 * template only stores its numbers, and Build turns them into a tree when asked. Within it the
 * root is shrunk to RootScale, so sizes and offsets below are multiplied by Full.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family. They differ in looks, size, pace and voice; everything else is the same for all.</summary>
public static class People
{
    /// <summary>What stands in the room at this scale gets it back when it rises from a sofa, so what hangs below is larger by as much.</summary>
    private const float RootScale = 0.3f;

    /// <summary>
    /// 1 / 0.3 is about 3.33, which the root's 0.3 brings back to 1. Offsets need it as much as
    /// scales, because the root shrinks both.
    /// </summary>
    private const float Full = 1 / RootScale;

    /// <summary>
    /// Null until BeginToRead has run. Skeleton's loader blocks on Result; a failed read throws
    /// from there and is not tried again by the right-hand side, as ?? only covers null.
    /// </summary>
    private static Task<RigData>? _reading;

    /// <summary>One for all people.</summary>
    public static readonly Asset<RigData> Skeleton = new("People/Skeleton", static () => _reading?.Result ?? ReadSkeleton());

    public static readonly Template<LocationPerson> Mama = Person(CharacterType.Mama, CharacterGenderType.Other, 2.15f, 1.03f, 2.1f);
    public static readonly Template<LocationPerson> Papa = Person(CharacterType.Papa, CharacterGenderType.Other, 2.26f, 1.1f, 2.2f);
    public static readonly Template<LocationPerson> Tavi = Person(CharacterType.Tavi, CharacterGenderType.Boy_8, 1.8f, 0.75f, 1.9f);
    public static readonly Template<LocationPerson> Oskolan = Person(CharacterType.Oskolan, CharacterGenderType.Boy_8, 1.62f, 0.66f, 1.8f);
    public static readonly Template<LocationPerson> Welma = Person(CharacterType.Welma, CharacterGenderType.Girl_8, 1.39f, 0.49f, 1.4f);
    public static readonly Template<LocationPerson> Brann = Person(CharacterType.Brann, CharacterGenderType.Boy_8, 1.2f, 0.41f, 1.15f);

    /// <summary>
    /// Must stay below the six fields: static initialisers run in the order of the text, and
    /// further up the list would hold nulls. PersonPresets uses the position in this list as
    /// _index, so a new order renumbers the presets.
    /// </summary>
    public static IReadOnlyList<Template<LocationPerson>> All { get; } = [Mama, Papa, Tavi, Oskolan, Welma, Brann];

    public static RigData Rig => Skeleton.Value;

    /// <summary>Reading it takes a tenth of a second, which passes while the window opens.</summary>
    public static void BeginToRead() => _reading = Task.Run(ReadSkeleton);

    /// <summary>
    /// Compares whole paths and returns the template without building it; First throws for a type
    /// that is not in All.
    /// </summary>
    public static Template<LocationPerson> Of(CharacterType type) => All.First(person => person.Path == PathOf(type));

    /// <summary>
    /// Runs on a pool thread after BeginToRead, otherwise on the thread of whoever asks first, so
    /// it must not lean on either.
    /// </summary>
    private static RigData ReadSkeleton() => RigData.Parse(ContentFiles.ReadText("art/people/person.rig.json"));

    /// <param name="hands">How high they are while they wash or cook.</param>
    /// <param name="pace">Units a second.</param>
    private static Template<LocationPerson> Person(CharacterType type, CharacterGenderType group, float height, float hands, float pace) =>
        new(PathOf(type), () => Build(type, group, height, hands, pace));

    /// <summary>
    /// Height sizes the collider and places cloud, timer and pointer. For Mama, 2.15 gives a box
    /// (2.15 + 0.3) * 3.33 = 8.17 high, which is 2.45 in the room, offset by half her height. The
    /// walk is sped up by pace over natural speed, 2.1 / 1.5 = 1.4 for her, so that her feet do not
    /// slide.
    /// </summary>
    private static SceneObject Build(CharacterType type, CharacterGenderType group, float height, float hands, float pace)
    {
        // Also the key for the rig, WalkSpeeds, the wardrobe and the voice phrases. A new person
        // needs an entry in WalkSpeeds, or the lookup throws while building.
        string name = type.ToString();
        Figure figure = new() { Rig = new Rig(Rig, name) };
        // Made ahead of the tree because BoneFollowerHolder needs their followers, while the same
        // objects must also hang among the children.
        SceneObject head = Follower("Head", figure, "head"), body = Follower("Body", figure, "spine"), tool = Follower("Tool", figure, "root");
        SceneObject goal = Effects.WalkGoal(Full), ripple = Effects.Ripple(Full);
        // Has no picture of its own: CharacterFootstool gets this sprite together with the three
        // footstool pictures.
        SceneObject stool = new("Footstool") { LocalScale = new Vector3(Full), Active = false, Components = { new Sprite { Order = -1 } } };
        tool.Active = false;

        return new SceneObject(name)
        {
            Layer = "Person",
            LocalScale = new Vector3(RootScale),
            Components =
            {
                new SortingGroup(),
                new InputListener(),
                new IsoSpriteSorting { isMovable = true },
                new BoxCollider { IsTrigger = true, Size = new Vector2(1.4f, height + 0.3f) * Full, Offset = new Vector2(0, height / 2 * Full) },
                new Walker { Speed = pace },
                new Animator { Graph = new PersonGraph(figure, PersonMotions.LoopMotions, PersonMotions.OneShotsOf(type), pace / PersonMotions.WalkSpeeds[name]) },
                new CharacterAnimator { _animSO = PersonTable.Asset },
                new CharacterAnimatorEvents(),
                new SkeletonSlotsDisabler { _slotsToDisable = [new("propF"), new("propB"), new("tool"), new("toolBase"), new("foam"), new("ball")] },
                new SkeletonCustomOverride(),
                new CharacterSkinController
                {
                    _characterType = type, _StartupEquipType = StartupEquipType.TryLoadOrDefault, _autoSaveOnEquip = true,
                    _defaultClothesParams = Wardrobe.Of(name, SuitCathegory.Default),
                },
                new CharacterMask(),
                new PlayerMovement { _movementParams = [new MovementParam { _speed = pace, _animMultiplyer = 1 }] },
                new Voice { _positivePhrases = [$"yes_{name}-1", $"yes_{name}-2", $"yes_{name}-3"], _negativePhrases = [$"no_{name}-1"] },
                new BoneFollowerHolder
                {
                    HeadBoneFollower = head.Get<BoneFollower>()!, BodyBoneFollower = body.Get<BoneFollower>()!, DrillPropsFollower = tool.Get<BoneFollower>()!,
                },
                new InputServiceHandler(),
                new MouseDrag { isStay = true, isDragEnabled = false, dragDelta = default, _abortIfOverUI = true, isCastOnlyUpperCollider = true },
                new MouseDragPausable(), new MouseDragSortingOrder(),
                new CharacterRagdollDrag(),
                new CharacterLanding(),
                new CharacterAfloat(),
                new CharacterFootstool { _hands = hands, _stool = stool.Get<Sprite>()!, _stools = [.. Enumerable.Range(1, 3).Select(static steps => Pictures.Get($"footstool-{steps}"))] },
                new Game.Characters.Player { _characterType = type, _characterGenderType = group },
                new LocationPerson { _navControl = true },
                new CharacterTargetParticle { _particleTarget = goal.Get<Particles>()!, _particleClick = ripple.Get<Particles>()! },
                new CharacterPointer(),
                new MissionPersonTimer(), new CharacterCloudHolder { _delta = ThoughtCloud.PlaceOver(height), _deltaTimer = BusyTimer.PlaceOver(height) },
                new Greetings(),
                new PersonDragEndAnalytics(),
                MotionSounds.Of(type),
                new CharacterRoomTypeHandler(),
            },
            Children =
            {
                new SceneObject("Figure")
                {
                    // Back to full size here, so the hands below need no scale of their own.
                    LocalScale = new Vector3(Full),
                    Components = { figure },
                    Children = { Hand("LeftHand", ItemHolderType.LeftHand, "propF"), Hand("RightHand", ItemHolderType.RightHand, "propB") },
                },
                head, body, tool, stool, goal, ripple, ThoughtCloud.Build(Full), BusyTimer.Build(Full),
                Marker("Pointer", "ui/selection-pointer", height + 0.1f),

                // The game brings this one itself to scale 1.
                new SceneObject("DragImage") { Children = { Marker("Hand", "ui/hand-closed", height + 0.48f, 0.6f) } },
            },
        };
    }

    /// <summary>
    /// PersonPresets spells out the same pattern for _assetAddress; change both together.
    /// </summary>
    private static string PathOf(CharacterType type) => $"People/{type}";

    /// <summary>
    /// Names no figure, unlike Follower: a hand hangs below the object that carries the figure,
    /// whereas followers stand beside it.
    /// </summary>
    private static SceneObject Hand(string name, ItemHolderType type, string bone) => new(name)
    {
        Components = { new BoneFollower { Bone = bone }, new ItemHolder { _itemHolderType = type } },
    };

    private static SceneObject Follower(string name, Figure figure, string bone) => new(name)
    {
        Components = { new BoneFollower { Figure = figure, Bone = bone, Turns = false } },
    };

    /// <summary>
    /// Height is in room units from the feet. Mama's pointer at 2.25 gets the local offset 7.5, and
    /// the root's 0.3 makes that 2.25 again.
    /// </summary>
    private static SceneObject Marker(string name, string picture, float height, float size = 1) => new(name, 0, height * Full)
    {
        LocalScale = new Vector3(Full * size),
        Components = { new Sprite(picture) { Order = 1 } },
    };
}
