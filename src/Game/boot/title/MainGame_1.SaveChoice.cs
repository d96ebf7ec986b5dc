using System.Text.Json;

namespace EmberWilds;

// Before the player enters: what has happened to his save, and what he goes on with
public partial class MainGame_1
{
    /// <summary>The question with which save the player goes on.</summary>
    public SceneObject saveChoiceMain;

    public Label saveChoiceTxt;
    public Button saveChoiceYesBtn,
        saveChoiceNoBtn;

    /// <summary>What each key goes on with, in their order on the screen: no, yes.</summary>
    [Count(2)]
    public SavedGameCard[] saveChoiceGames;

    /// <summary>The question that is open.</summary>
    private SaveChoice? _choice;

    /// <summary>Asks as long as there is something to choose; nothing goes to the server before.</summary>
    private void ChooseSave(JsonElement login, Action goOn)
    {
        void Again() => ChooseSave(login, goOn);
        void Settle()
        {
            SaveDamage.NoteChoiceMade();
            Again();
        }

        void Enter()
        {
            SaveSlots.NoteServerOfSlot();
            SaveSlots.NoteSlotEqualsServersCopy(login.Has("saved_at") ? login.Number("saved_at") : 0);
            goOn();
        }

        SaveDamage.NoteUnreadableBags();
        bool hasPlayer = SaveUtil.HoldsPlayer(Registry.SavePrefix);
        if (SaveDamage.AwaitsChoice(Registry.SavePrefix))
        {
            var losses = SaveDamage.Losses();
            if (hasPlayer && losses.Count == 0)
                Ask(SaveChoice.AfterRepair(SaveUtil.getPlayerLevel(), Settle));
            else
                FindCopy(copy =>
                    Ask(
                        SaveChoice.AfterDamage(
                            losses,
                            hasPlayer ? SaveUtil.getPlayerLevel() : null,
                            copy,
                            () => Restore(copy!, Again),
                            Settle
                        )
                    )
                );
        }
        else if (!SaveUtil.HasBeenPlayed && SaveSlots.FindFormer() is { } former)
            Ask(
                SaveChoice.ForFormerRole(
                    former.Name,
                    former.Level,
                    () =>
                    {
                        SaveSlots.MoveIn(former);
                        showUiLoadingAnim();
                        MyHttpUtil.TakeNameAlong(
                            former.Name,
                            () =>
                            {
                                hideUiLoadingAnim();
                                Again();
                            }
                        );
                    },
                    Enter
                )
            );
        else if (hasPlayer && login.Has("saved_at") && SaveSlots.IsBehind(login.Number("saved_at")))
            FindCopy(copy =>
            {
                if (copy == null)
                    Enter();
                else
                    Ask(
                        SaveChoice.ForNewerCopy(
                            SaveUtil.getPlayerLevel(),
                            copy,
                            () => Restore(copy, Again),
                            Enter
                        )
                    );
            });
        else
            Enter();
    }

    private void Ask(SaveChoice choice)
    {
        openStartBtn(); // for who closes the question
        _choice = choice;
        saveChoiceTxt.Text = choice.Text;
        saveChoiceYesBtn.Text = choice.Yes.Text;
        saveChoiceNoBtn.Text = choice.No?.Text ?? "";
        saveChoiceGames[1].Show(choice.Yes.Game);
        if (choice.No != null)
            saveChoiceGames[0].Show(choice.No.Game);
        saveChoiceGames[0].Object.Active = choice.No != null;
        Show(saveChoiceNoBtn, choice.No != null);
        saveChoiceMain.Active = true;
        OpenWindows.Add(CloseSaveChoice);
    }

    private void CloseSaveChoice(SceneObject? button = null)
    {
        _choice = null;
        saveChoiceMain.Active = false;
        OpenWindows.Remove(CloseSaveChoice);
    }

    private void Answer(SaveAnswer? answer)
    {
        CloseSaveChoice();
        answer?.Act();
    }

    /// <summary>The newest copy that the server keeps, or null. Without an answer the player can try to enter again.</summary>
    private void FindCopy(Action<BigDataObj?> found)
    {
        openStartBtn();
        MyHttpUtil.AskForSaves(
            isLoginPage: true,
            reply =>
            {
                if (!HasLeft)
                    found(reply.List<BigDataObj>("list").MaxBy(copy => copy.updatedat));
            }
        );
    }

    /// <summary>It isn't the player's wish but his misfortune, and costs none of the week's downloads.</summary>
    private void Restore(BigDataObj copy, Action goOn)
    {
        showUiLoadingAnim();
        MyHttpUtil.getAllPlayerData(
            CopyLabel.IsByHand(copy),
            levelOfCopy: 0, // a low one is free
            reply =>
            {
                if (HasLeft)
                    throw new InvalidOperationException("the player has entered the game meanwhile");
                CloudSave.RestoreDownload(reply.Text("bigdata"));
                Timeline.Plan(seconds: 0, goOn, ignoreTimeScale: true); // the copy is complete by then
            },
            () => loadingTxt.Text = "下载失败，请稍后再试"
        );
    }
}
