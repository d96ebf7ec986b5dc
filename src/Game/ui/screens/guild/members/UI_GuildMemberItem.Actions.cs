using System.Text.Json;

namespace EmberWilds;

public sealed partial class UI_GuildMemberItem
{
    public void clickTransferBtn(SceneObject? btn) => Confirm("是否转让联盟", transferGuild);

    public void clickKickGuildBtn(SceneObject? btn) => Confirm("是否移除联盟", kickGuildMember);

    public void clickQuitGuildBtn(SceneObject? btn)
    {
        if (LeadsOthers)
            Announce.Toast(GuildConst.LeaderMustHandOver);
        else
            Confirm("是否退出联盟", _ => quitGuild(), namesMember: false);
    }

    public void clickImpeachBtn(SceneObject? btn) => Confirm("是否弹劾", impeachBtnOK);

    /// <summary>
    /// Asks the player to confirm an action. The question remembers the member and names him, since the row may show
    /// somebody else when the player answers.
    /// </summary>
    private void Confirm(string question, Action<GuildMemberData> act, bool namesMember = true)
    {
        var member = data;
        string whom = namesMember ? $"\n【{ShownName.Of(member.name, otherwise: "神秘组织")}】" : "";
        Audio_Util.Play("ui_click");
        V_Gameing_Message.Show(LangUtil.getStr(question) + whom, () => act(member));
    }

    private void transferGuild(GuildMemberData member) =>
        MyHttpUtil.transferGuild(member.id, Report(MemberAction.Transfer));

    private void kickGuildMember(GuildMemberData member) =>
        MyHttpUtil.kickGuildMember(
            member.id,
            reply =>
            {
                if (!reply.IsDone())
                    return;
                member.kickout = 1;
                ErrorLine.Show("移除成功", seconds: 2);
                callBack?.Invoke(MemberAction.KickOut);
            }
        );

    private void quitGuild() => MyHttpUtil.quitGuild(Report(MemberAction.Quit, "退出成功"));

    private void impeachBtnOK(GuildMemberData leader) =>
        MyHttpUtil.impeachGuildCommander(leader.id, Report(MemberAction.Impeach, "弹劾成功"));

    private Action<JsonElement> Report(MemberAction action, string toast = "") =>
        reply =>
        {
            if (!reply.IsDone())
                return;
            if (toast != "")
                Announce.Toast(toast);
            callBack?.Invoke(action);
        };
}
