/*
 * Sets up a floor of the mine when goToMap heads there, before the journey itself starts.
 * BeginMineFloor draws the pair of stronger colours and their two strengths into Registry, and
 * updateKuangDongEventTxt reads them back for the two lines on the screen, so the draw has to come
 * first.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int MineFloorSeconds = 240;

    /// <summary>Writes how much stronger the ore monsters are.</summary>
    public void updateKuangDongEventTxt()
    {
        const string Red = "红色矿石怪攻击伤害提高{0}%",
            Blue = "蓝色矿石怪生命值提高{0}%",
            Green = "绿色矿石怪防御值提高{0}%";
        // Strengths are factors, so 1 is taken off to leave the increase: 2.5 is shown as 150%.
        ShowMapEvent(
            line: 0,
            Registry.StrengthenedMineColours == OrePair.BlueAndGreen ? Blue : Red,
            Registry.MineStrengthOfFirstColour - 1
        );
        ShowMapEvent(
            line: 1,
            Registry.StrengthenedMineColours == OrePair.RedAndBlue ? Blue : Green,
            Registry.MineStrengthOfSecondColour - 1
        );
    }

    /// <summary>Begins a floor of the mine.</summary>
    private void BeginMineFloor()
    {
        ModeSecondsLeft = MineFloorSeconds;
        ShowMapClock();
        bool isNightmare = Registry.MineDifficulty != Difficulty.Normal;
        int floor = isNightmare ? Registry.Account.NextNightmareMineFloor : Registry.Account.NextMineFloor;
        ShowStatusLine(LangUtil.getStr(isNightmare ? "噩梦矿洞第{0}层" : "矿洞第{0}层", $"{floor}"));
        Registry.StrengthenedMineColours = Util.rndInt(OrePair.RedAndBlue, OrePair.BlueAndGreen + 1);
        // The first strength is halved when it belongs to red: a draw of 4 becomes 2, shown as
        // 100%, while blue in first place keeps 4, shown as 300%.
        Registry.MineStrengthOfFirstColour =
            Util.rndFloat(2, 5) / (Registry.StrengthenedMineColours == OrePair.BlueAndGreen ? 1 : 2);
        Registry.MineStrengthOfSecondColour = Util.rndFloat(2, 5);
        updateKuangDongEventTxt();
        Registry.Player.OwnRank.CheckForPromotion();
    }
}
