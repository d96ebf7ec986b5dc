/*
 * Asks a new player for a name and sends it to the server. openRename shows the window, or, while
 * naming is closed, only a toast. renameBtnClick checks the input and sends it, leaving the window
 * open until closeRename is called.
 */
namespace EmberWilds;

// The window in which a new player chooses his name
public partial class V_Gameing_UI_Root
{
    public V_Change_Player_Name v_Change_Player_Name;
    public SceneObject renameMain,
        renameOkBtn,
        renameCloseBtn;

    public InputField renameInput;

    private WindowDoor NamingDoor => new(renameMain, closeRename, Door.HidesHud | Door.ClosesOnBackKey);

    public void openRename()
    {
        if (!Registry.IsNamingClosed)
        {
            if (NamingDoor.Open())
                World.Interface.Focus = renameInput;
            return;
        }
        Announce.Toast("功能调整中，数日后再次开放");
        // Only a player without a name is given NameWhileClosed; an existing name is kept.
        if (PlayerName.IsMissing(Registry.Player.playerName))
            MyHttpUtil.updateDisplayName(Registry.NameWhileClosed, opensShelterCard: true);
    }

    public void renameBtnClick(SceneObject? btn)
    {
        if (PlayerName.Fault(renameInput.Value) is { } fault)
        {
            Announce.Toast(fault);
            return;
        }
        showUiLoadingAnim();
        MyHttpUtil.updateDisplayName(renameInput.Value, opensShelterCard: true);
    }

    /// <summary>Called for every name that the server accepts, even if the window was never open.</summary>
    public void closeRename(SceneObject? button = null) => NamingDoor.Close(button);

    private void WireNaming()
    {
        renameOkBtn.OnClick(renameBtnClick);
        // Uses the same rule as renameBtnClick, which repeats the test to tell the player what is
        // wrong.
        renameOkBtn.RefusesWhile(() => PlayerName.Fault(renameInput.Value) != null);
        renameCloseBtn.OnClick(closeRename);
    }
}
