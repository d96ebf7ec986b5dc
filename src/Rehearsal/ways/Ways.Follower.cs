namespace EmberWilds.Rehearsal;

// How tests open a follower's window, and the window for the levels of his slot
public static partial class Ways
{
    private static Way[] FollowerWindows =>
        [
            new("follower", "followerFaceMain")
            {
                Account = Account.Mid,
                CloseKey = "follower_info_close_btn",
            },
            new("follower", "followerFaceMain", "UI_FollowerTalentItem[2]/talent_keys[1]")
            {
                Page = "talent",
                Account = Account.Mid,
                ClosingIsntTried = true,
            },
            new("follower_break", "followerFaceMain", "follower_break_btn") { Account = Account.Late },
        ];
}
