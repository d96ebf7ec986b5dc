/*
 * Writes the player's daily letter. It raises the saved number of letters, builds a mail from a
 * translated text and the gifts of one quest row, saves it, and then sends the mails that belong
 * to the letter-box skin in use. The number it returns is the same each day.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const int LetterOfAnyDay = 21;

    private const string GiftsOfAnyDay = "mail_reward_7";

    public int checkEveryDayMailReward()
    {
        SaveUtil.saveDayMailInfo(
            new SavedRecord("number of daily letters", SaveUtil.loadDayMailInfo()).Amount(0) + 1
        );
        var letter = new SavedRecord("letter", LangUtil.getLoginMailTxt());
        var mail = new MailInfoData(Util.genMailLocalKey(), title: letter.Text(0), content: letter.Text(1));
        AddGiftsOfAnyDay(mail);
        SaveUtil.saveOneMail(mail);
        SendSkinMails(Skins.getCurSysSkinTypeByGroup(SkinGroup.LetterBox));
        return LetterOfAnyDay;
    }

    private static void AddGiftsOfAnyDay(MailInfoData mail)
    {
        // The row has to be in the game data, because its rewards are read without a check for
        // null.
        var row = GdeRootUtil.getRootData<GDEQuestRootData>(GiftsOfAnyDay)!;
        foreach (string reward in (string[])[row.reward_1_str, row.reward_2_str, row.reward_3_str])
        {
            // Empty places and rewards that give no item are passed over, so the letter holds from
            // none to three gifts.
            if (reward is not ("" or Noted.None) && Util.ToItemObj(reward) is { } item)
                mail.rewardList.Add(item);
        }
    }

    private static void SendSkinMails(int skinGift)
    {
        if (skinGift <= 0)
            return;
        // The ultimate gift includes two others, so it sends three mails in all; any other gift
        // sends one.
        if (skinGift == SkinGift.Ultimate)
        {
            Util.sendSkinMail(SkinGift.Ammunition);
            Util.sendSkinMail(SkinGift.Boxes);
        }
        Util.sendSkinMail(skinGift);
    }
}
