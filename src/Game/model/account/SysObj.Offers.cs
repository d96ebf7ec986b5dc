namespace EmberWilds;

// Paid offers
public partial class SysObj
{
    // First charge: days since the purchase, and the claims of its days
    public int playerHasBuyPetFirstCharge, playerPetFirstChargeGet1, playerPetFirstChargeGet2, playerPetFirstChargeGet3;
    public int playerHasBuyFirstCharge, playerFirstChargeGet1, playerFirstChargeGet2;
    public int playerHasBuyFirstCharge_2, playerFirstChargeGet1_2, playerFirstChargeGet2_2;
    public int playerResetDoubleCharge;

    /// <summary>By charge tier: "0" while the next purchase doubles its bonus.</summary>
    public string[] playerGoldDoubleArr = [];

    // Equipment sets
    public DateTime eqGroupSellEndTime;
    public int eqGroupSellType1, eqGroupSellType2, eqGroupSell_G_TYPE_1, eqGroupSell_G_TYPE_2;
    public List<int> eqGroupSellUseLevelList = [];

    // Two special sales
    public DateTime spSellEndTime, spSellEndTime2;
    public int spSellType, spSellGetType, spSellPrice, spSellType2, spSellGetType2, spSellPrice2;
    public List<CollectObj> spSellItemList = [], spSellItemList2 = [];

    // Charging on several days of a week
    public DateTime joinChargeEndTime;
    public int joinChargeEnoughDayCur, joinChargeEnoughDayCurFire, joinChargeEnoughDayCount;
    public int joinChargeCheckSkipDay1, joinChargeFreeHasGet1, joinChargeCheckSkipDay2, joinChargeFreeHasGet2, joinChargeLastHasGet;
    public string[] joinCharge5RewardHasGetArr = [];
    public string[] join_charge_5_day_reward = ["other35", "other22", "rock1_0_5", "other54", "rock3_0_5"];
    public string[] join_charge_last_day_reward = ["ak2_x_7", "rock3_0_7", "other55", "rock1_0_7", "other55", "rock2_0_7"];

    /// <summary>Begins a special sale of a kind when one is due; true when it has.</summary>
    public bool isGenNewSpSell(int type) => NotBuilt.Yet<bool>();

    /// <summary>Begins an offer of equipment sets when the player's level has just earned one.</summary>
    public bool isGenNewEqGroupSell() => NotBuilt.Yet<bool>();
}
