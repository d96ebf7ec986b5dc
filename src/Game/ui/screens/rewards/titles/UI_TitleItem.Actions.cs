/*
 * Handles the four keys of a title's row. Wearing a title and showing it to others are separate
 * flags, each with its own limit, and a locked title can have neither changed. Each change ends in
 * Keep, which saves and refreshes all rows, because the limits are shared between them.
 */
namespace EmberWilds;

public partial class UI_TitleItem
{
    public void useBtnFireClick(SceneObject? btn)
    {
        if (IsWorn || IsLocked)
            return;
        if (AreEnoughWorn)
        {
            Announce.Toast("同时最多只能激活3个称号属性");
            return;
        }
        Wear(isWorn: true);
        Announce.Toast("成功激活该称号属性");
    }

    public void cancelBtnFireClick(SceneObject? btn)
    {
        if (IsWorn && !IsLocked)
            Wear(isWorn: false);
    }

    /// <summary>
    /// The flag is set before ComputeStats, so that the new stats count the change, and the HUD is
    /// refreshed last to show them.
    /// </summary>
    private void Wear(bool isWorn)
    {
        titleObj.IsWorn = isWorn ? 1 : 0;
        Keep();
        Registry.Player.ComputeStats();
        Registry.Hud.updatePlayerInfo();
    }

    public void useBtnViewClick(SceneObject? btn)
    {
        if (IsShown || IsLocked)
            return;
        if (AreEnoughShown)
        {
            Announce.Toast("同时最多只能向其他玩家展示5个称号", seconds: 3);
            return;
        }
        titleObj.IsSeenByOthers = 1;
        Keep();
        MyHttpUtil.updatePlayerTitle();
        Announce.Toast("成功向其他玩家展示该称号");
    }

    /// <summary>Hides the title from other players.</summary>
    public void cancelBtnViewClick(SceneObject? btn)
    {
        if (!IsShown || IsLocked)
            return;
        titleObj.IsSeenByOthers = 0;
        Keep();
    }

    private void Keep()
    {
        SaveUtil.saveTitleAbout();
        Registry.RewardWindows.ShowChosenTitles();
    }
}
