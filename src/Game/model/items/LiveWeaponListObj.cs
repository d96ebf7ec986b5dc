/*
 * Holds the player's weapons in the survival mode; every change saves the slots, recomputes the
 * stats and then saves the items.
 */
namespace EmberWilds;

public partial class LiveWeaponListObj : WeaponSlots
{
    protected override int Owner => FighterId.SurvivalPlayer;

    public LiveWeaponListObj()
    {
        isUseByPlayer = true;
        string[] saved = SaveUtil.loadLiveWeaponList();
        // The slot in hand is saved at index 3 of the array.
        int inHand = saved.ElementAtOrDefault(3).ToWhole();
        Load(saved, Registry.Player.SurvivalBag.Items, inHand);
    }

    public void LiveWeaponInitView(int slot) => ShowCarried(slot);

    protected override void Changed()
    {
        SaveUtil.saveLiveWeaponList();
        Registry.Player.ComputeStats();
        SaveUtil.SaveLivePlayerItemList();
    }
}
