/*
 * Shows an applicant with a button to accept and one to reject him. Both lead to Decide, which
 * sends the decision, notes the verdict in the applicant's data once the server agrees, and then
 * tells the list through callBack.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The row of somebody who wants to join the player's guild.</summary>
public sealed class UI_GuildMemberApplyItem : GuildPerson
{
    /// <summary>
    /// Accepts the applicant, whatever its name suggests.
    /// </summary>
    public Button transferBtn;

    public Button outBtn;

    public GuildApplyData data = new();

    public void Init(GuildApplyData data)
    {
        this.data = data;
        transferBtn.OnClick(approveGuildApply);
        outBtn.OnClick(rejectGuildApply);
        updateInfo(data.flag);
    }

    public void updateInfo(string nameLook) => DrawPerson(data.id, data.name, nameLook, data.level, data.look);

    public void approveGuildApply(SceneObject? btn) =>
        Decide(MyHttpUtil.approveGuildApply, GuildApplyData.Accepted, MemberAction.Agree);

    public void rejectGuildApply(SceneObject? btn) =>
        Decide(MyHttpUtil.rejectGuildApply, GuildApplyData.Rejected, MemberAction.Refuse);

    private void Decide(Action<string, Action<JsonElement>?> send, int verdict, MemberAction action)
    {
        Audio_Util.Play("ui_click");
        // Keeps hold of the applicant who was decided on, as Init may give the row other data
        // before the reply comes.
        var applicant = data;
        send(
            applicant.id,
            reply =>
            {
                // After a failed request the verdict stays as it was, so the applicant remains in
                // the list.
                if (!reply.IsDone())
                    return;
                // The verdict must be set before the callback, which refills the list with those
                // still waiting.
                applicant.Verdict = verdict;
                callBack?.Invoke(action);
            }
        );
    }
}
