/*
 * Opens the guild window, joins a guild if the list of guilds is shown, then donates and trains
 * skills. InRoom enters a room from the hall, runs the given work and returns to the same door, so
 * the next room can be entered. Without the hall on screen, both rooms are skipped.
 */
using EmberWilds;

namespace Play;

internal sealed class GuildHouse(Hands hands) : Habit(hands)
{
    private const int MostLessons = 10;

    public override void SeeToIt()
    {
        if (
            Player.curLevel < Consts.GuildOpensAt
            || !Hands.OpenFromBar(Registry.GuildWindows.btn_open_guild.Object)
        )
            return;
        if (Registry.GuildWindows.guildListPanel.ActiveInHierarchy)
        {
            Hands.Tap(Registry.GuildWindows.btn_quick_join);
            if (!Registry.GuildWindows.guildHallPanel.ActiveInHierarchy)
                Hands.OpenFromBar(Registry.GuildWindows.btn_open_guild.Object);
        }
        InRoom("btn_hall_donate", Give);
        InRoom("btn_hall_skill", Train);
        Hands.CloseEverything();
    }

    private void InRoom(string door, Action see)
    {
        if (!Registry.GuildWindows.guildHallPanel.ActiveInHierarchy || !Hands.Tap(Hands.Session.Find(door)))
            return;
        see();
        Hands.BackTo(Hands.Session.Find(door));
    }

    private void Give()
    {
        // The crates are listed before the first tap, since a donation may change which of them
        // qualify.
        foreach (
            var crate in Registry
                .GuildWindows.uidonateItemItem.Where(crate => crate.rot_can_donate.Active)
                .ToList()
        )
            Hands.TapKeyOf(crate, crate.supply_1_Btn);
    }

    private void Train()
    {
        var wall = Registry.GuildWindows.SkillWindow;
        for (int lessons = 0; lessons < MostLessons; lessons++)
        {
            // The ready skill with the lowest level is chosen anew for each lesson, so the skills
            // rise evenly.
            var next = wall
                .uiGuildSkillItems.Where(skill => skill.State == SkillState.Ready)
                .MinBy(skill => skill.skillObj.curLevel);
            int before = next?.skillObj.curLevel ?? 0;
            // An unchanged level means that the lesson failed, and trying again would only repeat
            // it.
            if (!Hands.TapRow(next) || !Hands.Tap(wall.skill_up_btn) || next!.skillObj.curLevel == before)
                return;
        }
    }
}
