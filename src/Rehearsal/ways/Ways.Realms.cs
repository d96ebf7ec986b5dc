/*
 * Builds the ways to the secret realms and to the choice of floors inside them. Realms travels to
 * the camp, talks, and prepares the player's level, record and maps; RealmFloors reuses all of it
 * with one more tap and another layout.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] SecretRealms =>
        [
            Realms("new", proficiency: 1),
            Realms("known", proficiency: 12, record: 12),
            Realms("far", proficiency: 99, record: 147),
            RealmFloors(page: "", record: 47),
            RealmFloors("few", record: 4),
        ];

    /// <summary>
    /// The "with" replaces the layout name "realms" and sets a close key, because the list of
    /// floors is closed by its own button. The level stays at 12, so these pages differ in the
    /// record alone.
    /// </summary>
    private static Way RealmFloors(string page, int record) =>
        Realms(page, proficiency: 12, record, "mi_jing_B_choose_floor_btn") with
        {
            Layout = "realm_floors",
            CloseKey = "mi_jing_B_close_choose_floor_btn",
        };

    /// <param name="proficiency">
    /// The player's level in the first secret realm. From level 3 on, the second realm is open, too.
    /// </param>
    private static Way Realms(string page, int proficiency, int record = 4, params Step[] steps) =>
        new("realms", [Travel(MapId.Camp), Step.Talk(System_Name_All.Mi_Jing), .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(player =>
            {
                var account = Registry.Account;
                (account.MeetingProficiency, account.HeadquartersFloorsPassed) = (proficiency, record);
                // The experience is read from the sheet, so that it fits the level: level 12 looks
                // up "mi_jing_A_level_12". A level passed to Realms therefore needs a row there.
                account.MeetingProficiencyExperience = GdeRootUtil
                    .Needed<GDEMiJingRootData>($"mi_jing_A_level_{proficiency}")
                    .exp;
                // Comes after all three values are set, so that they are saved together.
                SaveUtil.SaveRealms();
                var maps = new CollectObj(ItemKey.HeadquartersMap, 3);
                player.Bag.pickItem(
                    maps,
                    isTold: false,
                    isSaveNow: false,
                    goesToFrontOfBag: false,
                    PlayerItemListObj.NotInServerLog
                );
            }),
        };
}
