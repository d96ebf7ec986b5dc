/*
 * Fills one row of the friends' window and decides what it offers. The window calls init for each
 * player it lists; init wires the buttons, copies and parses the server's strings, then calls
 * updateInfo to draw them. The list type chooses the visible buttons, whose handlers work on
 * player_id. As init can run again on a row, it must reset whatever an earlier player left behind.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The row of a player in the friends' window.</summary>
public partial class UI_FriendItem : Component
{
    private const int DaysUntilMissed = 3;

    public Label title_txt,
        name_txt,
        lv_txt,
        step_txt;

    /// <summary>
    /// The label that says for how many days the friend hasn't played; empty for a friend who was here lately.
    /// </summary>
    public Label time_txt;
    public Button viewBtn,
        viewBtn2,
        giftBtn,
        agreeBtn,
        cancelBtn,
        addBtn;
    public AttachedTween tweenColor;

    /// <summary>The images of the player's figure: four pieces of gear, and the body below them.</summary>
    [Count(5)]
    public Image[] figure;

    public string player_id = "";
    public string playerName = "",
        level = "";

    /// <summary>The player's rank, from 1; 0 when the server hasn't told it.</summary>
    public int playerStep;
    public DateTime lastLoginTime;

    public int listType = FriendList.Friends;

    private static V_Friend_Sys_UI Friends => Registry.Hud.FriendsWindow;

    public void init(FriendPlayer onePlayer, int listType)
    {
        viewBtn.OnClick(clickViewBtn);
        viewBtn2.OnClick(clickViewBtn2);
        giftBtn.OnClick(giftBtnClick);
        // Passed as a function, since the day's gifts can run out after the row is filled.
        giftBtn.RefusesWhile(() => FriendGifts.AreGiftsUsedUp);
        agreeBtn.OnClick(agreeBtnClick);
        cancelBtn.OnClick(cancelBtnClick);
        addBtn.OnClick(addBtnClick);
        (player_id, playerName, level) = (onePlayer.userid, onePlayer.displayName, onePlayer.level);
        (this.listType, playerData) = (listType, null);
        // A failed parse leaves 0, the value that playerStep uses for an unknown rank.
        _ = int.TryParse(onePlayer.playerStep, CultureInfo.InvariantCulture, out playerStep);
        bool isDated = uint.TryParse(onePlayer.lastLoginTime, CultureInfo.InvariantCulture, out uint seen);
        // An unreadable time becomes DateTime.MinValue, which Missed takes as unknown instead of
        // as centuries of absence.
        lastLoginTime = isDated ? ClacUtil.intToTime(seen) : DateTime.MinValue;
        Registry.Hud.Dress(figure, onePlayer.equip_list, onePlayer.WornPieces, onePlayer.player_skin);
        // Comes last because updateInfo reads the name, rank, time and list type set above.
        updateInfo(onePlayer.flag);
    }

    public void updateInfo(string nameFlag)
    {
        // Written back to the field, so that the player's card gets the same name as the row.
        playerName = ShownName.Of(playerName, otherwise: "神秘组织");
        name_txt.Text = playerName;
        ShownName.Read(nameFlag).Show(name_txt, tweenColor, title_txt);
        lv_txt.Text = $"{LangUtil.getStr("等级:")} {Markup.Quoted(level)}";
        var step = Ranked.Step(playerStep);
        // Without a known rank the text is emptied, so a reused row doesn't keep the rank of its
        // last player.
        step_txt.Text = step == null ? "" : "段位: " + step.name;
        if (step != null)
            step_txt.Tint = Util.getColor32ByRarity(step.rariry);

        // Friends get viewBtn and the gift button; the other lists get viewBtn2, joined by agree
        // and cancel for requests, by add for recommendations, and by nothing for a search.
        bool isFriend = listType == FriendList.Friends;
        viewBtn.Object.Active = giftBtn.Object.Active = isFriend;
        viewBtn2.Object.Active = !isFriend;
        agreeBtn.Object.Active = cancelBtn.Object.Active = listType == FriendList.Requests;
        addBtn.Object.Active = listType == FriendList.Recommended;
        // Undoes the disabling by an earlier request. The gift button is left to ShowGift, because
        // it depends on whether this player had a gift today.
        viewBtn.Usable = viewBtn2.Usable = agreeBtn.Usable = cancelBtn.Usable = addBtn.Usable = true;
        ShowGift();
        time_txt.Text = isFriend ? Missed() : "";
    }

    private string Missed()
    {
        // Days counts whole days: after 2 days and 23 hours it is 2 and the label stays empty,
        // after 3 days and 1 hour it is 3 and the label appears.
        int days = lastLoginTime == DateTime.MinValue ? 0 : (Registry.LastServerTime - lastLoginTime).Days;
        return days >= DaysUntilMissed ? LangUtil.getStr("超过{0}天未上线", $"{days}") : "";
    }
}
