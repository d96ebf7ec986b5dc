/*
 * Draws one clearing of the forest trail from the account's state. ClearingOf asks ForestTrail for
 * the state, and ShowClearing turns it into the sign, fight icon, flag, health bar and guardian.
 * The arrays run parallel: index day - 1 belongs to the same clearing in all of them.
 */
using System.Globalization;

namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    private static readonly Colour OpenSign = Colour.White,
        PassedSign = Colour.FromBytes(0, 255, 0),
        Unseen = Colour.FromBytes(30, 24, 48);

    [Count(ForestDays)]
    public SceneObject[] forstDayFightIconArr,
        forstDayFlagArr,
        forstDayBarArr;

    private static Clearing ClearingOf(int day) =>
        ForestTrail.StateOf(day, Registry.Account.ForestDay, Registry.Account.ForestBossHealth);

    private void ShowClearing(int day)
    {
        int i = day - 1;
        var clearing = ClearingOf(day);
        float health = Registry.Account.ForestBossHealth[i];
        bool isOpen = clearing is Clearing.Ready or Clearing.Barred;

        var sign = forstDayDescArr[i];
        sign.Tint = clearing == Clearing.Passed ? PassedSign : OpenSign;
        // A share of 0.125 reads "12.5%"; the invariant culture keeps the point as the decimal
        // sign. With two days open, day 3 says tomorrow, days 4 to 6 stay blank and day 7 names
        // its day.
        sign.Text = clearing switch
        {
            Clearing.Passed => LangUtil.getStr("已通关"),
            Clearing.Tomorrow => LangUtil.getStr("明日开启"),
            Clearing.Later => day == ForestDays ? LangUtil.getStr("第7日开启") : "",
            _ => LangUtil.getStr(
                "怪物剩余生命{0}",
                (health * 100).ToString("0.##", CultureInfo.InvariantCulture) + "%"
            ),
        };
        sign.Object.Parent!.Active = sign.Text.Length > 0;
        bool canFight = clearing == Clearing.Ready && Registry.Account.ForestFightsLeft > 0;
        forstDayFightIconArr[i].Active = canFight;
        // Bound afresh at each draw, so a clearing that is passed, or has no fights left, loses
        // the Enter key.
        forstDayArr[i].Keys = canFight ? [Key.Enter] : [];
        forstDayFlagArr[i].Active = clearing == Clearing.Passed;
        forstDayBarArr[i].Active = isOpen;
        forstDayHealthArr[i].Value = health;

        var guardian = forstGuardianArr[i];
        guardian.Tint = isOpen ? Colour.White : Unseen;
        guardian.Object.Active = clearing != Clearing.Passed;
    }
}
