/*
 * Counts down the digging at a guild vein and pays out what it held. While
 * Registry.MiningSecondsLeft is above zero, each tick shows the rest through TellMining; the tick
 * that uses it up calls FinishMining.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private void TickGuildMining()
    {
        if (Registry.MiningSecondsLeft <= 0)
            return;
        Registry.MiningSecondsLeft -= Clock.RealDelta;
        if (Registry.MiningSecondsLeft <= 0 && Registry.GuildVein is { } vein)
            FinishMining(vein);
        else
            TellMining();
    }

    private void TellMining()
    {
        float saved = V_Guild_Kuang.SavedSeconds(Registry.Player.curGuildMine_waKuangSpeed_Rate);
        // Positive means faster, negative slower; the sign is turned for the text, so -2 reads as
        // slower by 2.0 seconds.
        string bonus =
            saved > 0 ? $"（增益:加快{saved:0.0}秒）"
            : saved < 0 ? $"（减益:减慢{-saved:0.0}秒）"
            : "";
        // Shown for just 0.1 seconds, because the next tick replaces it.
        showAlertTxt($"挖矿中…剩余{Registry.MiningSecondsLeft:0.0}秒{bonus}", seconds: 0.1f);
    }

    private void FinishMining(V_Guild_Kuang vein)
    {
        vein.Object.Active = false;
        Registry.Hero.Movement.playIdleAnim();
        foreach (string ore in vein.Finds)
            Registry.Player.Bag.Gain(new CollectObj(ore, 1), PlayerItemListObj.NotInServerLog);
        showAlertTxt(LangUtil.getStr("挖矿完成，为联盟增加矿产:{0}", $"{vein.kuang_count}"), seconds: 3);
        Registry.GuildOreToBring += vein.kuang_count;
        Registry.GuildVeinsMined++;
    }
}
