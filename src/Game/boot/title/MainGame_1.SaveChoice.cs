using System.Text.Json;

namespace EmberWilds;

public partial class MainGame_1
{
    public SceneObject saveChoiceMain;

    public Label saveChoiceTxt;
    public Button saveChoiceYesBtn,
        saveChoiceNoBtn;

    /// <summary>The saved games above the buttons: first the one above "no", then the one above "yes".</summary>
    [Count(2)]
    public SavedGameCard[] saveChoiceGames;

    private SaveChoice? _choice;
    private AnswerKeys? _choiceKeys;

    /// <summary>Whether the player goes on with a newer save than the one that he had here, without having been asked.</summary>
    private bool _hasNewerSave;

    /// <summary>Asks about the player's saves until there is nothing left to choose.</summary>
    private void ChooseSave(Action goOn)
    {
        void Again() => ChooseSave(goOn);

        SaveDamage.NoteUnreadableBags();
        bool hasPlayer = SaveUtil.HoldsPlayer(Registry.SavePrefix);
        if (
            SaveDamage.AwaitsChoice(Registry.SavePrefix)
            && (hasPlayer || StoredSaves.FormerIn(SlotHome.Now) == null)
        )
            ChooseAfterDamage(hasPlayer, Again);
        else if (NewestCopyAt == 0 || NewestCopyAt == SaveSlots.KnownCopyOf(Registry.SavePrefix))
            Choose(copy: null, Again, goOn);
        else
            FindCopy(
                copy => Choose(copy, Again, goOn),
                // A player who has a save here can go on without the copy: the server keeps the copy even after his next upload
                outOfReach: SaveUtil.HasBeenPlayed || StoredSaves.FormerIn(SlotHome.Now) != null
                    ? () => Choose(copy: null, Again, goOn)
                    : CopyIsOutOfReach
            );
    }

    private void ChooseAfterDamage(bool hasPlayer, Action again)
    {
        void Settle()
        {
            SaveDamage.NoteChoiceMade();
            again();
        }

        var rest = hasPlayer ? SaveUtil.PlayedIn(Registry.SavePrefix) : null;
        var losses = SaveDamage.Losses();
        if (rest != null && losses.Count == 0)
            Ask(SaveChoice.AfterRepair(rest, Settle));
        else
            FindCopy(
                copy =>
                {
                    if (rest == null && copy == null && SaveDamage.IsKnownToSomebody)
                        Settle(); // the player is new, and has lost nothing by the damage
                    else
                        Ask(
                            SaveChoice.AfterDamage(
                                losses,
                                rest,
                                copy?.Game,
                                isCopyBehind: rest != null && copy?.Played.RankBeside(rest) < 0,
                                () => Restore(copy!, again),
                                () =>
                                {
                                    if (copy != null)
                                        KeepCopy(copy);
                                    Settle();
                                }
                            )
                        );
                },
                CopyIsOutOfReach
            );
    }

    /// <param name="copy">A copy on the server that this machine doesn't know; null when there is none.</param>
    private void Choose(CopyOfSave? copy, Action again, Action goOn)
    {
        var former = StoredSaves.FormerIn(SlotHome.Now);
        var elsewhere = StoredSaves.FindFromElsewhere(OpenZones);
        var choice = new SavesAtHand(
            SaveUtil.HasBeenPlayed ? SaveUtil.PlayedIn(Registry.SavePrefix) : null,
            former?.Played,
            elsewhere?.Played,
            copy?.Played
        ).Choose();
        // The role of this slot was moved to another slot earlier. So the player goes on with that other slot's save, and isn't asked again
        if (choice.Usual == SaveSource.NewRole && former != null && SaveSlots.IsMovedOut(Registry.SavePrefix))
            choice = new(SaveSource.Former, Other: null, Recommended: null);
        if (choice.Other is not { } other)
        {
            _hasNewerSave |= SaveUtil.HasBeenPlayed && choice.Usual != SaveSource.Own;
            AnswerOf(choice.Usual).Act();
            return;
        }
        SaveAnswer no = AnswerOf(choice.Usual),
            yes = AnswerOf(other);
        bool isRoleKnown = RolesOnServers.Any(role => role.zoneid == Registry.ZoneId);
        Ask(
            new(SaveChoice.Reason(choice.Usual, other, isRoleKnown), yes, no)
            {
                Recommended =
                    choice.Recommended == other ? yes
                    : choice.Recommended == choice.Usual ? no
                    : null,
            }
        );

        SaveAnswer AnswerOf(SaveSource source) =>
            source switch
            {
                SaveSource.Own => new("继续这份进度", Enter, GameHere),
                SaveSource.Former => new("继续这份进度", () => Take(former!), GameOf(former!)),
                SaveSource.Elsewhere => new("带他来", () => Take(elsewhere!), GameOf(elsewhere!)),
                SaveSource.Copy => new("继续这份进度", TakeCopy, copy!.Game),
                _ => new("从头开始", Enter, SavedGame.New),
            };

        void Take(StoredSave save)
        {
            LeaveCopy();
            MoveIn(save, again);
        }

        void TakeCopy() =>
            Restore(
                copy!,
                () =>
                {
                    StoredSaves.LeaveFormer();
                    again();
                }
            );

        void Enter()
        {
            LeaveCopy();
            StoredSaves.LeaveFormer();
            if (copy == null || IsCopyMeant())
                goOn();
            else
                again();
        }

        void LeaveCopy()
        {
            if (copy == null || !IsCopyMeant())
                return;
            if (choice.Other != null)
                KeepCopy(copy);
            else
                SaveSlots.NoteKnownCopy(Registry.SavePrefix, copy.Label.updatedat);
        }

        bool IsCopyMeant() => choice.Other is null or SaveSource.Copy || choice.Usual == SaveSource.Copy;
    }

    private IEnumerable<string> OpenZones =>
        from zone in serverList
        where ServerChoice.IsOpen(zone) || RolesOnServers.Exists(role => role.zoneid == zone.id)
        select zone.id;

    /// <summary>
    /// Keeps on this machine a copy that the player hasn't chosen, because his next upload replaces it on the server.
    /// </summary>
    private static void KeepCopy(CopyOfSave copy)
    {
        StoredSaves.Keep(copy.Records, SlotHome.Now, copy.Label.updatedat);
        SaveSlots.NoteKnownCopy(Registry.SavePrefix, copy.Label.updatedat);
    }

    private void MoveIn(StoredSave save, Action goOn)
    {
        StoredSaves.Take(save);
        showUiLoadingAnim();
        MyHttpUtil.TakeNameAlong(
            save.Played.Name,
            () =>
            {
                hideUiLoadingAnim();
                goOn();
            }
        );
    }

    private static SavedGame GameHere =>
        SavedGame.OfPlayer(SaveUtil.PlayedIn(Registry.SavePrefix), SaveSlots.KnownCopyOf(Registry.SavePrefix));

    private static SavedGame GameOf(StoredSave save) =>
        SavedGame.Of(save.PlaceSeenFrom(SlotHome.Now), save.Played, save.PlayedAt);

    private void Ask(SaveChoice choice)
    {
        openStartBtn();
        _choice = choice;
        saveChoiceTxt.Text = choice.Text;
        saveChoiceYesBtn.Text = choice.Yes.Text;
        saveChoiceNoBtn.Text = choice.No?.Text ?? "";
        _choiceKeys ??= new(saveChoiceYesBtn, saveChoiceNoBtn);
        _choiceKeys.Suggest(
            choice.Recommended == null ? null
            : choice.Recommended == choice.Yes ? saveChoiceYesBtn
            : saveChoiceNoBtn
        );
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

    /// <summary>
    /// Looks for the newest copy on the server. <paramref name="found"/> gets null when there is none that can be read.
    /// </summary>
    private void FindCopy(Action<CopyOfSave?> found, Action outOfReach)
    {
        openStartBtn();
        MyHttpUtil.AskForSaves(
            isLoginPage: true,
            reply =>
            {
                if (HasLeft)
                    return;
                if (reply.List<BigDataObj>("list").MaxBy(copy => copy.updatedat) is { } newest)
                    LookInto(newest, found, outOfReach);
                else
                    found(null);
            },
            outOfReach
        );
    }

    private sealed record CopyOfSave(BigDataObj Label, JsonElement Reply)
    {
        public Dictionary<string, string> Records { get; } = CloudSave.Unpack(Reply.Text("bigdata"));
        public PlayedSave Played => SaveUtil.Played(key => Records.GetValueOrDefault(key, ""));
        public SavedGame Game => SavedGame.OfPlayer(Played, Label.updatedat, Label);
    }

    /// <param name="found">Gets the copy, or null when no records can be read from it.</param>
    private void LookInto(BigDataObj label, Action<CopyOfSave?> found, Action outOfReach)
    {
        showUiLoadingAnim();
        MyHttpUtil.LookIntoCopy(
            label,
            reply =>
            {
                hideUiLoadingAnim();
                var copy = new CopyOfSave(label, reply);
                if (!HasLeft)
                    found(copy.Records.Count > 0 && MayReplaceSave(copy.Played) ? copy : null);
            },
            () =>
            {
                hideUiLoadingAnim();
                if (!HasLeft)
                    outOfReach();
            }
        );
    }

    /// <summary>
    /// False for another hero when the save's file is a link. A folder from a stranger could link to the player's own save,
    /// and offer the stranger's hero in its place.
    /// </summary>
    private bool MayReplaceSave(PlayedSave copy) =>
        !StrangeFiles.IsSaveLinked(World.Setup.SaveFolder)
        || !SaveUtil.HasBeenPlayed
        || (SaveUtil.PlayedIn(Registry.SavePrefix) is var here && (here.IsBeginner || here.IsOfHeroOf(copy)));

    private void CopyIsOutOfReach() => loadingTxt.Text = "下载失败，请稍后再试";

    /// <summary>
    /// Puts a copy in the place of the save. Unlike a download from the list of copies, this costs none of the week's
    /// downloads.
    /// </summary>
    private void Restore(CopyOfSave copy, Action goOn) =>
        MyHttpUtil.PutCopy(
            copy.Reply,
            levelOfCopy: 0, // copies of a low level are free
            reply =>
            {
                CloudSave.RestoreDownload(reply.Text("bigdata"));
                SaveSlots.NoteKnownCopy(Registry.SavePrefix, Math.Max(NewestCopyAt, copy.Label.updatedat));
            },
            goOn,
            CopyIsOutOfReach
        );
}
