namespace EmberWilds;

/// <summary>Runs the space shooter.</summary>
public partial class PlaneGameManager : Component
{
    /// <summary>What can touch what in the space shooter; <see cref="ClearCollider"/> takes it back.</summary>
    public static void InitCollider() => NotBuilt.Yet();

    public static void ClearCollider() => NotBuilt.Yet();
}
