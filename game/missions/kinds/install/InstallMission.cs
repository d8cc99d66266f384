namespace Leaflock.Game;

/// <summary>A piece of furniture is to stand in a certain place: there its ghost waits for it.</summary>
public abstract class InstallMission : MissionBase
{
    /// <summary>Below the mission.</summary>
    internal HelperProductGO _helperGO = null!;

    /// <summary>Found when the mission starts for the first time.</summary>
    internal GridArea? _gridArea;
    private protected Routine? _ieProcess;

    protected override void OnValidate()
    {
        _helperGO ??= Owner.GetBelow<HelperProductGO>(alsoInactive: true)!;
        Owner.Name = NameFor(_helperGO.ProductGO.ProductSO?.Name);
    }

    private protected abstract string NameFor(string? product);

    /// <summary>Once: whoever owned it before keeps the record that he has.</summary>
    private protected static void Keep(ProductParamSE record)
    {
        if (!ProductCollection.GetParams().savableParams.Contains(record))
            ProductCollection.Add(record);
    }

    private protected void LookAtGhost() => Base.CameraController.Instance.Alive()?.MoveTo(_helperGO.Owner, 1);

    private protected void ShowCells(IReadOnlyList<RoomGridType>? accepted = null)
    {
        _gridArea ??= _helperGO.FindSurface(accepted);
        if (_gridArea is null)
        {
            Log.Error($"{Owner.Name}: no surface lies below the ghost", this);
            return;
        }

        _helperGO.ClearSpot(_gridArea);
        _helperGO.ShowOn(_gridArea);
    }
}
