/*
 * Plays a shared story through the game's windows: two players become friends, one visits the
 * other, and they found a guild, fight its boss and change its leader. Both sides run Play in
 * full, and Turns decides which deeds a side acts out and which it waits for. The steps build on
 * each other, since the boss is reached through the guild and only a member can be handed it. A
 * deed taps its way in, waits until the game's state has changed, and leaves the game ready for
 * the next deed.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

internal static class TwoPlayers
{
    /// <summary>
    /// Rows are picked by comparing these names exactly, so the two accounts must carry them.
    /// </summary>
    public const string Host = "珺玥",
        Guest = "민준喆";
    private const string GuildName = "两只碗";

    public const int MostRides = 9;

    public static void Play(Turns turns)
    {
        BecomeFriends(turns);
        Visit(turns);
        BuildGuild(turns);
        FightBoss(turns);
        HandOver(turns);
    }

    private static void BecomeFriends(Turns turns)
    {
        turns.Host(
            "finds the other in the ranking, likes him and asks for his friendship",
            trial =>
            {
                var session = trial.Session;
                session.Talk(System_Name_All.rank);
                session.Tap("uiRankTabBtn1");
                var row = Row<UI_RankItem>(trial, row => row.playerName == Guest);
                // Read before the tap, because the wait below compares with the old count: from 4
                // likes it ends at 5.
                int likes = row.like_num;
                session.Tap(row.likeBtn);
                session.RunUntil(() => row.like_num == likes + 1);
                session.Tap(row.viewBtn);
                session.RunUntil(() => session.IsShown("baseCityInfoAddFriendBtn"));
                session.Tap("baseCityInfoAddFriendBtn");
                session.Run(seconds: 1);
                LeaveWindows(session);
            }
        );
        turns.Guest(
            "accepts",
            trial =>
            {
                OpenFriends(trial.Session);
                trial.Session.Tap("friendTab2");
                trial.Session.Tap(Row<UI_FriendItem>(trial, row => row.playerName == Host).agreeBtn);
                trial.Session.Run(seconds: 1);
                trial.Session.Tap("friendTab1");
                // The returned row isn't needed. Waiting for it is the check that the host now
                // stands in this list too.
                Row<UI_FriendItem>(trial, row => row.playerName == Host);
                LeaveWindows(trial.Session);
            }
        );
        turns.Host(
            "sends the new friend a gift",
            trial =>
            {
                OpenFriends(trial.Session);
                var friend = Row<UI_FriendItem>(trial, row => row.playerName == Guest);
                trial.Session.Tap(friend.giftBtn);
                trial.Session.Run(seconds: 1);
                LeaveWindows(trial.Session);
            }
        );
    }

    private static void Visit(Turns turns) =>
        turns.Host(
            "visits his friend's shelter, and comes home",
            trial =>
            {
                var session = trial.Session;
                session.Talk(System_Name_All.rank);
                session.Tap("uiRankTabBtn1");
                session.Tap(Row<UI_RankItem>(trial, row => row.playerName == Guest).visitBtn);
                // The visiting state and the arrival are both awaited, and the way home below
                // waits for the opposite state in the same manner.
                session.RunUntil(() => Registry.IsVisiting && Entrance.HasArrived);
                session.Run(seconds: 1);
                // An extra picture, because the one that Turns takes after the deed shows the host
                // at home again.
                trial.TakePicture("visit");
                session.Tap("btnPause");
                session.Tap("uiPauseGoToBaseCityBtn");
                session.Tap("twiceOkBtn");
                session.RunUntil(() => !Registry.IsVisiting && Entrance.HasArrived);
                session.Run(seconds: 1);
            }
        );

    private static void BuildGuild(Turns turns)
    {
        turns.Host(
            "founds a guild",
            trial =>
            {
                var session = trial.Session;
                OpenGuild(session);
                session.Tap("btn_create_guild");
                session.Type("input_create_guild_name", GuildName);
                session.Tap("btn_create_create_guild");
                session.Tap("btn_ok");
                session.RunUntil(() => Guild.LeadsGuild);
                LeaveWindows(session);
            }
        );
        turns.Guest(
            "joins it",
            trial =>
            {
                OpenGuild(trial.Session);
                trial.Session.Tap(Row<UI_GuildItem>(trial, row => row.data.name == GuildName).joinBtn);
                // Without a guild the left side is null, which differs from the name, so the wait
                // goes on.
                trial.Session.RunUntil(() => Guild.selfGuild?.name == GuildName);
                LeaveWindows(trial.Session);
            }
        );
    }

    private static void FightBoss(Turns turns)
    {
        turns.Host(
            "finds a boss",
            trial =>
            {
                var session = trial.Session;
                // The button is looked for before the first ride and again after each one, while
                // the ride's windows are still open. They are closed only at the start of the next
                // pass or after the loop.
                for (int rides = 0; !session.IsShown("boss_challenge_btn"); rides++)
                {
                    // Stands before the ride, so nine rides are made, with rides from 0 to 8, and
                    // the tenth pass fails if the button still isn't shown.
                    if (rides == MostRides)
                        throw trial.Player.Failure("no ride has found a boss");
                    LeaveWindows(session);
                    session.Talk(System_Name_All.motor);
                    session.Tap("chapterRushBtn");
                    session.Tap("twiceOkBtn");
                    session.RunUntil(() => Registry.Hud.SweepResultCloseKey.Usable);
                    session.Run(seconds: 1);
                }
                LeaveWindows(session);
            }
        );
        // The two fights don't overlap: the guest's begins once the host's deed is done, and that
        // is after the host has come back to the hub.
        turns.Host("fights it", FightTheBoss);
        turns.Guest("fights it too", FightTheBoss);
    }

    private static void FightTheBoss(Trial trial)
    {
        var (session, player) = (trial.Session, trial.Player);
        OpenGuild(session);
        session.Tap("btn_hall_operate");
        session.Tap("UI_GuildOperateItem[0]/boss_challenge_btn");
        session.Tap("btn_operate_battle_enter");
        session.RunUntil(() => IsAtBoss && Entrance.HasArrived);
        player.Dodges = true;
        // Leaving the boss's map or a single death ends this wait, so the deed doesn't demand a
        // victory.
        player.PlayUntil(() => !IsAtBoss || player.Deaths > 0);
        // Covers the way home after either outcome. The arrival was already true at the boss, so
        // the map has to be checked as well.
        player.PlayUntil(() => Entrance.HasArrived && MapId.IsHub(session.Player.getCurMapId()));
        session.Run(seconds: 2);
    }

    private static void HandOver(Turns turns)
    {
        turns.Host(
            "hands the guild to his friend",
            trial =>
            {
                var session = trial.Session;
                OpenGuild(session);
                session.Tap("btn_hall_member_view");
                session.Tap(Row<UI_GuildMemberItem>(trial, row => row.data.name == Guest).transferBtn);
                session.Tap("btn_ok");
                session.RunUntil(() => !Guild.LeadsGuild);
                LeaveWindows(session);
            }
        );
        turns.Guest(
            "leads it now",
            trial =>
            {
                OpenGuild(trial.Session);
                // The host has seen the change in his own session only, so the guest waits until
                // his session shows it too.
                trial.Session.RunUntil(() => Guild.LeadsGuild);
                LeaveWindows(trial.Session);
            }
        );
    }

    /// <summary>
    /// This and Guild are read anew at each use, which the waiting conditions rely on to notice a
    /// change.
    /// </summary>
    private static bool IsAtBoss => Registry.MapScene == MapScenes.Of(MapId.GuildBoss);
    private static GuildData Guild => Registry.GuildWindows.Membership;

    private static void OpenGuild(Session session)
    {
        session.Tap("btnBarOpen");
        session.Tap("ui_Guild_Btn");
        session.Run(seconds: 1);
    }

    private static void OpenFriends(Session session)
    {
        session.Tap("btnBarOpen");
        session.Tap("btnFriend");
    }

    /// <summary>Waits for the row, since the list may still be loading.</summary>
    private static TRow Row<TRow>(Trial trial, Func<TRow, bool> isMeant)
        where TRow : Component
    {
        // The condition below stores its latest search here, so the row that ends the wait is also
        // the one returned. Each check walks the interface again, skips inactive objects and takes
        // the first row that matches, so rows that load late are still found.
        TRow? found = null;
        trial.Session.RunUntil(
            () =>
                (
                    found = trial
                        .Session.World.Interface.Root.Subtree()
                        .Where(o => o.ActiveInHierarchy)
                        .Select(o => o.Find<TRow>())
                        .FirstOrDefault(row => row != null && isMeant(row))
                ) != null,
            mostSeconds: 10,
            $"{typeof(TRow).Name} of the other player"
        );
        // Relies on RunUntil coming back only when the condition has held.
        return found!;
    }

    /// <summary>
    /// Goes back one step at a time, as several windows may lie on top of each other. With no
    /// window open it does nothing, so it can be called at any point.
    /// </summary>
    private static void LeaveWindows(Session session)
    {
        while (Registry.Hud.IsAsideForWindow)
            session.Back();
    }
}
