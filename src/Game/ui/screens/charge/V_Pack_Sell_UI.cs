namespace EmberWilds;

/// <summary>Supply packs, whose keys stand in the windows that need what they hold.</summary>
public partial class V_Pack_Sell_UI : Component
{
    /// <summary>In the science window, and on the card of the drill.</summary>
    public SceneObject btn_for_type_2,
        btn_for_type_5;

    /// <summary>In the level-ups of body tools and pets, and in the breaks of pets and gear.</summary>
    public SceneObject btn_for_type_8,
        btn_for_type_9,
        btn_for_type_11,
        btn_for_type_12;

    /// <summary>For a window that opens: its key shows while its pack is on offer.</summary>
    public void OfferIn(int type, SceneObject key)
    {
        MyGameGolbal.vGameingUIRoot!.Leads(key, _ => btn_for_type_click(type));
        Announce.To(() => checkShowBtn(type));
    }

    /// <summary>In a follower's break.</summary>
    public SceneObject btn_for_type_13;

    /// <summary>In the breaks of mech parts and wings; the second keys are in their level-ups.</summary>
    public SceneObject btn_for_type_7,
        btn_for_type_7_2,
        btn_for_type_10,
        btn_for_type_10_2;

    public void checkShowBtn(int type) => NotBuilt.Yet();

    /// <summary>On the shelter's card.</summary>
    public SceneObject btn_for_type_1,
        btn_for_type_3;

    public void btn_for_type_click(int type) => NotBuilt.Yet();
}
