namespace EmberWilds;

/// <summary>Changes the foundry's store once the player has been in it, and points the way arrow elsewhere.</summary>
public class M_map1_area2_check_anim4_show : PlayerZone, IAreaEvent
{
    private const string Visited = "map1_store_police_talk_1";

    /// <summary>The zone in which the arrow points to the cartons, until the player has been in the store.</summary>
    public Collider box2;

    /// <summary>The zone in which the arrow points to the yard, once the player has been in the store.</summary>
    public Collider box4;

    /// <summary>Lamps that show the way: the left one before the first visit, the right one on later ones.</summary>
    public SceneObject ob_left,
        ob_right;
    public M_bigPit_floor_fly_1 m_floor_fly_1;
    public SceneObject ob_first;

    public void reset()
    {
        ob_first.Active = false;
        After(seconds: 3, Arrange);
    }

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        Util.MarkAsHappened(Visited);
        box4.Enabled = ob_first.Active = true;
        ob_left.Active = false;
        m_floor_fly_1.reset();
    }

    private void Arrange()
    {
        bool isFirstVisit = Util.HasNeverHappened(Visited);
        box2.Enabled = ob_left.Active = isFirstVisit;
        box4.Enabled = ob_right.Active = !isFirstVisit;
    }
}
