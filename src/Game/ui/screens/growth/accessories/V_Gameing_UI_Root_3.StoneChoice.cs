/*
 * Carries out what the button of an accessory's card stands for: fitting it into a socket, adding
 * it to a merge or paying for a star with it. stoneInfoBtnClick picks the method.
 * Registry.StoneSocketToFill tells the socket: 1 is the first, and any other number is treated as
 * the second.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private static bool ServesFirstSocket => Registry.StoneSocketToFill == 1;

    private static void MarkStoneSocket()
    {
        if (ServesFirstSocket)
            Registry.Hud.MarkFirstStoneSocket();
        else
            Registry.Hud.MarkSecondStoneSocket();
    }

    private void FitStone(CollectObj gear, CollectObj stone)
    {
        if (StoneRules.LacksWeapon(gear, stone))
        {
            Announce.Toast(StoneRules.OnlyForWeapons, seconds: 1);
            return;
        }
        // Read before the new accessory goes in, because StoneInSocket looks at the socket itself.
        // An empty socket gives null, and the next line then does nothing.
        var old = StoneInSocket;
        old?.StoneCountInSockets -= 1;
        if (ServesFirstSocket)
            gear.PutIntoFirstSocket(stone);
        else
            gear.PutIntoSecondSocket(stone);
        gear.Recompute();
        Announce.Toast(old == null ? "安装成功" : "更换成功", seconds: 1);

        closeStoneInfo();
        // OfType drops the null of an empty socket, so only real stacks are recounted.
        foreach (var stack in new[] { old, stone }.OfType<CollectObj>())
        {
            _stoneList.Recount(stack);
            Sockets.RecountInBag(stack, goesToFrontOfBag: true);
        }
        Sockets.ShowChanged(gear);
        // Sockets count from 1, the icons from 0.
        Cheer.Flash(Registry.Hud.itemCard.stones[Registry.StoneSocketToFill - 1].icon);
    }

    private void ChooseStoneForMerge(CollectObj stone)
    {
        if (!Merge.Admits(stone_level_up_m_list, stone))
            return;
        stone_level_up_m_list.Add(stone);
        fillStoneLevelUpM();
        updateOverStone();
        stoneListCloseClick();
    }

    private void ChooseStoneForStar(CollectObj stone)
    {
        var stars = Registry.Hud.AccessoryCentre;
        // The stars it has now are the index: with 2 stars, entry 2 is the number of copies
        // needed.
        int need = Consts.const_stone_break_need_stone_count_arr[Registry.ItemInWork!.StarsOfAccessory];
        StoneRules.ChooseForStar(Registry.StoneStarMaterials, stone, need, stars.cur_click_idx);
        stars.update_m_for_Stone_break();
        stoneListCloseClick();
    }
}
