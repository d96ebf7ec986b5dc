/*
 * Lists the routes to the follower's windows, which all start from the follower's face on the main
 * screen, while the break window alone uses the late account.
 */
namespace EmberWilds.Rehearsal;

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
