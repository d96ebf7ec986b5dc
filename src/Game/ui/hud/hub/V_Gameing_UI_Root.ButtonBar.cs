namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject btnB,
        UI_B;

    public ref SceneObject BagKey => ref btnB;

    public SceneObject bagPoint;

    public SceneObject btnBarPoint;

    public SceneObject btnBarBg,
        btnBarOpen;

    public ref SceneObject KeyBar => ref btnBarBg;

    public ref SceneObject KeyBarOpener => ref btnBarOpen;

    public SceneObject btnBarClose;

    public V_Gameing_UI_Guild_Sys v_Gameing_UI_Guild_Sys;

    public SceneObject buff_list_show_btn,
        buff_list_show_txt;

    private const float EarlyKeySeconds = 0.5f;

    private static readonly Key[] Letters = [Key.W, Key.A, Key.S, Key.D],
        Arrows = [Key.Up, Key.Left, Key.Down, Key.Right];

    private bool _barComesBack;

    /// <summary>True when the player has opened the bar with the keyboard.</summary>
    private bool _barIsForArrows;

    private NewsRound NewsRound =>
        field ??= new([
            .. keyGrids[1..]
                .Append(keyGrids[0])
                .SelectMany(keys => keys.Object.Children)
                .Where(key => key != btnPowerUp),
        ]);

    private Action? _onceHeStands;
    private float _mustHaveStoppedBy;

    public void openBtnBar(SceneObject? btn = null)
    {
        bool isByKey = btn?.Find<Button>() is { IsHeldByKey: true };
        OnceHeStands(() =>
        {
            _barIsForArrows = isByKey;
            OpenButtonBar();
            NewsRound.GoOnOrBeginAnew();
        });
    }

    /// <summary>
    /// Opens the bag or the bar of buttons when the hero stops, unless that takes longer than
    /// <see cref="EarlyKeySeconds"/>.
    /// </summary>
    private void OnceHeStands(Action open)
    {
        (_onceHeStands, _mustHaveStoppedBy) = (open, Clock.RealNow + EarlyKeySeconds);
        OpenBagOrBarIfHeStands();
    }

    private void OpenBagOrBarIfHeStands()
    {
        if (_onceHeStands is not { } open || Registry.Hero.Movement.isMoveing)
            return;
        _onceHeStands = null;
        if (Clock.RealNow < _mustHaveStoppedBy)
            open();
    }

    /// <summary>
    /// Opens the bar again once the window that was opened from the bar has closed. Closes the bar when the player
    /// walks.
    /// </summary>
    private void BringBackBar()
    {
        if (_barComesBack && !IsAsideForWindow && !World.Interface.HasVeil && IsPastWindowChange)
        {
            _barComesBack = false;
            if (!IsFoeInSight && !Registry.Hero.Movement.isMoveing)
            {
                OpenButtonBar();
                if (!_barIsForArrows)
                    ShowStick();
            }
        }
        else if (KeyBar.Active && (Registry.Hero.Movement.isMoveing || IsWalkKeyPressed()))
            closeBtnBarClick();
        NewsRound.CallForEnter(KeyBar.Active);
    }

    private bool IsWalkKeyPressed() =>
        Array.Exists(Letters, World.Input.Pressed)
        || ((!_barIsForArrows || IsFoeInSight) && Array.Exists(Arrows, World.Input.Pressed));

    private void OpenButtonBar()
    {
        if (RewardWindows.isMapQuestChangeIng)
            return;
        if (RewardWindows.IsMapQuestShown)
            RewardWindows.mapQuestChange();
        // lights the dot on the pets' button if a quest about pets has a reward
        Announce.To(() => GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Pets));
        closeBtnBarPoint();
        KeyBar.Active = btnBarClose.Active = true;
        World.Interface.ArrowsBeginIn = _barIsForArrows ? KeyBar : null;
        KeyBarOpener.Active = false;
        ShowTopRows();
        ArrangeMenuBar();
        HideStick();
        Audio_Util.Play("ui_click");
    }

    public void closeBtnBarClick(SceneObject? btn = null)
    {
        KeyBar.Active = btnBarClose.Active = false;
        World.Interface.ArrowsBeginIn = null;
        ShowTopRows();
        closeBtnBarPoint();
        KeyBarOpener.Active = !Registry.IsInLimitChallenge && !Registry.IsInArchery && !Registry.IsInSurvival;
        Audio_Util.Play("ui_click");
        if (!IsAsideForWindow)
            ShowStick();
    }

    /// <summary>Folds the bar, which then also stays folded when the window that was opened from it closes.</summary>
    public void FoldButtonBar()
    {
        _barComesBack = false;
        if (KeyBar.Active)
            closeBtnBarClick();
    }

    /// <summary>
    /// Lights the dot of a button in the bar. While the bar is folded, the button comes out beside the bag's if it can.
    /// Otherwise the button that opens the bar gets a dot, too.
    /// </summary>
    public void ShowNews(SceneObject dot)
    {
        dot.Active = true;
        if (!keyGrids[0].Object.Subtree().Contains(dot)) // that group's buttons never come out
            ArrangeTopKeys();
        var inBar = keyGrids.SelectMany(keys => keys.Object.Children);
        if (inBar.Any(key => key.Active && key.Subtree().Contains(dot)))
            openBtnBarPoint();
    }

    public void openBtnBarPoint() => btnBarPoint.Active |= !KeyBar.Active;

    public void closeBtnBarPoint() => btnBarPoint.Active = false;

    public void ArrangeMenuBar()
    {
        const float Headings = 34,
            Margins = 20;
        ArrangeTopKeys();
        int columns = 0,
            rows = 0;
        foreach (var (keys, group) in keyGrids.Zip(keyGroups))
        {
            group.Active = true; // or the group's buttons wouldn't be counted
            keys.Reposition();
            group.Active = keys.Count > 0;
            columns = Math.Max(columns, keys.Count);
            rows += group.Active ? 1 : 0;
        }
        var (bar, cell) = (KeyBar.Get<Widget>(), keyGrids[0].Cell);
        bar.Place = bar.Place! with
        {
            Width = Headings + columns * cell.X + Margins,
            Height = rows * cell.Y + Margins,
        };
        bar.Arrange();
    }

    private void WireButtonBar()
    {
        const int LevelsOfNotice = 2;
        KeyBarOpener.OnClick(openBtnBar);
        btnBarClose.OnClick(closeBtnBarClick);
        KeyBar.OnClick(closeBtnBarClick);
        ui_Guild_Btn.Object.Active = Registry.Player.curLevel >= Consts.GuildOpensAt - LevelsOfNotice;
        UI_B.OnClick(bagOpenBtnClick);
        buff_list_show_btn.OnClick(openJiXianBuffList);
        player_step_txt.Object.Parent!.OnClick(player_step_txt_click);
        ui_Guild_Btn.Object.OnClick(v_Gameing_UI_Guild_Sys.openGuildWindow);
        RewardWindows.PetKey.OnClick(RewardWindows.openPetBtnClick);
        RewardWindows.UI_ACHIEVE_BTN_J.OnClick(RewardWindows.achieveOpenBtnClick);
        RewardWindows.ui_honor_btn.OnClick(RewardWindows.openHonor);
        ShelterWindows.WorkbenchKey.OnClick(ShelterWindows.makeOpenBtnClick);
        ShelterWindows.btnFriend.OnClick(ShelterWindows.btnFriendClick);
        RewardWindows.DiaryKey.OnClick(RewardWindows.openDiary);
    }

    /// <summary>Lights the dots for pets and body tools that the player can feed.</summary>
    private void checkGrowPoint()
    {
        const int PetFoodForDot = 80,
            LastLevelWithToolDot = 50,
            ToolFoodForDot = 3;
        Registry.CallsToRaisePets =
            Registry.Player.Pets.getMinLv() < PetRules.LastLevel && Owned(ItemKey.PetFood) >= PetFoodForDot;
        Registry.CallsToRaiseTools =
            Registry.Player.curLevel <= LastLevelWithToolDot && Owned(ItemKey.BodyToolFood) >= ToolFoodForDot;
        if (Registry.CallsToRaisePets && !KeyBar.Active && !RewardWindows.PetWindow.Active)
            btnBarPoint.Active = RewardWindows.UI_PET_BTN_NEW_ICON.Active = true;
        if (Registry.CallsToRaiseTools && !BagWindow.Active)
            openBagNewIcon();
    }

    private void MarkAffordableGrowth() => checkGrowPoint();
}
