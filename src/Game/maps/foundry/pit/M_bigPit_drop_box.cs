namespace EmberWilds;

/// <summary>
/// Ground that carries the player over the pit. The pit knows each ground by the name of its object, so no two may
/// have the same name.
/// </summary>
public class M_bigPit_drop_box : PlayerZone
{
    public bool isInArea;

    /// <summary>The drawing order of the player when he falls from here.</summary>
    public int sort;

    private M_bigPit_drop_manager? Pit => Object.FindInParents<M_bigPit_drop_manager>();

    public bool Bears(Vector2 place)
    {
        var zone = Object.Get<Collider>();
        var off = Vector2.Abs(place - zone.Middle) * 2;
        return Object.ActiveInHierarchy && off.X <= zone.Size.X && off.Y <= zone.Size.Y;
    }

    protected override void PlayerEnters()
    {
        isInArea = true;
        Pit?.InAreaNow(Object.Name);
    }

    protected override void PlayerLeaves()
    {
        if (!isInArea)
            return;
        isInArea = false;
        Pit?.leaveAreaNow(Object.Name, sort);
    }
}
