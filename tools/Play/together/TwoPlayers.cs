using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>What two players do together.</summary>
internal static class TwoPlayers
{
    public const string Host = "安娜",
        Guest = "老周";

    public static void Play(Turns turns)
    {
        BecomeFriends(turns);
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
                int likes = row.like_num;
                session.Tap(row.likeBtn);
                session.RunUntil(() => row.like_num == likes + 1);
                session.Tap(row.viewBtn);
                session.RunUntil(() => session.IsShown("baseCityInfoAddFriendBtn"));
                session.Tap("baseCityInfoAddFriendBtn");
                session.Run(1);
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
                trial.Session.Run(1);
                trial.Session.Tap("friendTab1");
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
                trial.Session.Run(1);
                LeaveWindows(trial.Session);
            }
        );
    }

    private static void OpenFriends(Session session)
    {
        session.Tap("btnBarOpen");
        session.Tap("btnFriend");
    }

    /// <summary>The list may still be on its way.</summary>
    private static TRow Row<TRow>(Trial trial, Func<TRow, bool> isMeant)
        where TRow : Component
    {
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
        return found!;
    }

    private static void LeaveWindows(Session session)
    {
        while (MyGameGolbal.vGameingUIRoot!.isOpenAnyWindow)
            session.Back();
    }
}
