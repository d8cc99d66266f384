namespace Leaflock.Game;

// Lists for whoever numbers the missions. The game never reads them.

public sealed class MissionSOValidator
{
    internal List<MissionSO> _missionsSo = [];
    internal List<MissionSO> _missOsMBNulls = [];
}

public sealed class WishBaseValidator
{
    internal List<WishBase> _missionsSo = [];
    internal List<WishBase> _missionsSoSorted = [];
}

// Scenes and saves may name these; they hold nothing.

public sealed class MissionStorage : Component;

public sealed class MissionStorageSE;

public sealed class MissionMakeCoffee : Component;

public sealed class MissionWashDishes : Component;

public sealed class MissionWashHands : Component;

public sealed class MissionBaseColorHierarchy : Component;
