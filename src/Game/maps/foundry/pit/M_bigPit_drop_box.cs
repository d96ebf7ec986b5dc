namespace EmberWilds;

/// <summary>Ground that bears the player over the pit. It needs a name of its own.</summary>
public class M_bigPit_drop_box : PlayerZone
{
    public bool isInArea;

    /// <summary>The order in which he is drawn when he falls from here.</summary>
    public int sort;

    private M_bigPit_drop_manager? Pit => Object.FindInParents<M_bigPit_drop_manager>();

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
