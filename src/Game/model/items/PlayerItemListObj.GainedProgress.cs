/*
 * Passes on what a new weapon, piece of equipment or pet means for season quests, achievements and
 * the collection book. FollowUp calls GearProgress and WelcomePet once the item is in the bag.
 * Both report to the season quests through PassProgress, which does nothing while there is no
 * account or no season quests.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    private static void GearProgress(CollectObj item)
    {
        if (item.Record.rarity == Rarity.Purple)
            PassProgress(PassQuestKind.GetPurpleGear);
        if (item.Record.rarity == Rarity.Red)
            PassProgress(PassQuestKind.GetRedGear);
        if (item.Record.rarity == Rarity.Orange)
        {
            Registry.Player.Achievements?.check_Achieve_pick_epic_item_count();
            PassProgress(PassQuestKind.GetOrangeGear);
        }
        // Runs for gear of any rarity, so an orange piece counts twice: as orange gear and as an
        // item with its key.
        PassProgress(PassQuestKind.GetItem, item.Record.pb_key);
    }

    private static void WelcomePet(CollectObj pet)
    {
        if (!SaveUtil.IsFacilityOpen(System_Name_All.pet))
            SaveUtil.OpenFacility(System_Name_All.pet);
        Announce.To(() => Registry.RewardWindows?.ShowPetButton());
        Announce.To(() => Registry.RewardWindows?.openPetNewIcon());
        var player = Registry.Player;
        player.CollectionBook?.NotePet(pet);
        player.Achievements?.check_Achieve_pet_count(pet.Record.pb_key);
        player.Achievements?.check_Achieve_pet_rarity(pet);
        if (pet.Record.rarity == Rarity.Orange)
            PassProgress(PassQuestKind.GetOrangePet);
    }

    private static void PassProgress(int questKind, string thing = Noted.None) =>
        Registry.Account?.SeasonQuests?.CountDeed(questKind, count: 1, detail: 0, thing);
}
