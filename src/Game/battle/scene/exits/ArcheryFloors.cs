/*
 * Decides what follows a cleared archery floor. V_Go_Next_Map calls GoUp while the floor is below
 * Last and Finish otherwise, and both work on the floor and course numbers kept in Registry.
 */
namespace EmberWilds;

/// <summary>The floors of the archery challenge.</summary>
public static class ArcheryFloors
{
    private const int FloorsAddedEachCourse = 10,
        FloorsWithBuffs = 30,
        BeforeDailyReward = 14;

    public static int Last => new ArcheryCourse(Registry.ArcheryCourseNumber).Floors;

    public static string Title => LangUtil.getStr("第{0}/{1}层", $"{Registry.ArcheryFloor}", $"{Last}");

    /// <summary>Leads to the next floor. On the first thirty floors of a run the player chooses a buff before that.</summary>
    public static void GoUp()
    {
        // Skipped floors don't count: with 5 skipped, floor 35 still offers a buff and floor 36
        // goes straight on.
        if (Registry.ArcheryFloor - Registry.ArcheryFloorsSkipped > FloorsWithBuffs)
        {
            Announce.To(() => Registry.Hud.buff_choose_close_btn_click());
            return;
        }
        if (Registry.ArcheryFloor == BeforeDailyReward)
        {
            ArcheryWeek.EarnTodaysGift();
            Timeline.Plan(seconds: 2, () => Announce.Toast("已激活弓箭挑战每日奖励", seconds: 3));
        }
        Announce.To(() => Registry.Hud.openBuffChoose(isAtStart: false));
    }

    public static void Finish()
    {
        int last = Last;
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        // Only a run of the newest open course opens another; an earlier course ends here, without
        // a save or an offer.
        if (Registry.Account.OpenArcheryCourses != Registry.ArcheryCourseNumber)
            return;
        Registry.Account.OpenArcheryCourses++;
        SaveUtil.SaveArchery();
        // 40 floors give 4, which is even, so a sale may be offered; 30 give 3, and 20 isn't above
        // the limit.
        if (
            last > 2 * FloorsAddedEachCourse
            && int.IsEvenInteger(last / FloorsAddedEachCourse)
            && Registry.Account.OfferSale(SaleKind.ArcheryFloors)
        )
            Registry.Hud.ShowSpecialOffer();
    }
}
