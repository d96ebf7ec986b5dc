/*
 * Brings a newly logged-in player to the progress that an Account describes. Make changes the
 * player in memory, writes him to the save, and then does what needs the server's answer: the name
 * and the guild. It needs a session whose world runs and is logged in, because waiting for the
 * server runs frames. The session's own game later loads the account from the save, so a change
 * that isn't saved is lost.
 */
namespace EmberWilds.Rehearsal;

internal static class AccountMaker
{
    private const int Survivors = 3,
        SpareTalentPoints = 2,
        GuildMembers = 4,
        GuildApplicants = 2;
    private const string GuildName = "末班车乘客";

    /// <summary>
    /// Only the first part of an item key; PackCrossbow adds the rest.
    /// </summary>
    public const string Crossbow = "ak2";

    /// <summary>The last level of the player at which the archery coach lends him a crossbow.</summary>
    private const int LastLevelWithLentBow = 20;

    /// <summary>
    /// The order matters: Begin replaces the player object, so changes to the player come after it,
    /// and Save comes after the changes in memory.
    /// </summary>
    public static void Make(Session session, Account account, int level)
    {
        OpenSystems(account);
        Begin(level);
        // At level 1 the account's map, chapter, coins, name and guild are not used, and Save
        // isn't called, since LeaveTutorial saves what it changes. A player who hasn't played
        // stays in the tutorial.
        if (level == 1)
        {
            if (account.HasPlayed)
                LeaveTutorial();
            return;
        }
        Travel(account);
        UsualPlayer.Equip(UsualPlayer.OwnedAt(level));
        Registry.Player.Talents.FreePoints = level < UsualPlayer.FirstTalentLevel ? 0 : SpareTalentPoints;
        Registry.Account.Survivors = Registry.Player.OwnsShelter ? Survivors : 0;
        // Comes after Equip, because the crossbow's key is derived from the weapon in hand.
        PackCrossbow();
        TakeFollowers();
        Provisions.TopUp(Registry.Player, ItemKey.Coins, account.Coins);
        Provisions.TopUp(Registry.Player, ItemKey.Gold, account.Gold);
        Provisions.Pack(Registry.Player);
        if (account.HasFullBag)
            FullBag.Fill(Registry.Player);
        Provisions.Recover(Registry.Player);
        Save();
        MyHttpUtil.SendProfile("level", $"{level}");
        if (account.PlayerName.Length > 0)
            TakeName(session, account.PlayerName);
        if (level >= Consts.GuildOpensAt)
            JoinGuild(session, account.Guild);
    }

    private static void LeaveTutorial()
    {
        // The same stick goes into the bag and among the weapons, and each of the two lists has
        // its own save.
        Registry.Player.setCurAreaId(Player_in_area_id.area1, isSaveNow: true);
        var stick = new CollectObj(ItemKey.FirstBlade, 1);
        Registry.Player.Bag.Items.Add(stick);
        Registry.Player.UsualWeapons.changeOneWeapon(stick);
        SaveUtil.SavePlayerItemList();
        SaveUtil.saveNormalWeaponList();
    }

    private static void OpenSystems(Account account)
    {
        foreach (var system in account.Systems)
            SaveUtil.OpenFacility(system);
        if (account.Systems.Contains(System_Name_All.baseCity))
            Util.MarkAsHappened(V_MapService_Main.ShelterSeen);
    }

    private static void Begin(int level)
    {
        Registry.Player = new PlayerObj(level);
        // Level and experience must be in the save before BuildPlayerFromSave is called. The
        // experience comes from the record of the new player's level.
        SaveUtil.savePlayerLevel();
        SaveUtil.savePlayerExp(long.Parse(Registry.Player.Record.exp));
        new MainGame_1().BuildPlayerFromSave();
    }

    private static void Travel(Account account)
    {
        // Checked first, because the loop below ends only when the chapter is reached.
        if (account.Chapter > Util.ChaptersOn(account.Difficulty))
            throw new RehearsalException($"difficulty {account.Difficulty} has no chapter {account.Chapter}");
        Registry.Player.OpenDifficulty(account.Difficulty, isEarned: false);
        Registry.Player.setCurDifficult(account.Difficulty);
        while (Registry.Player.Reached.Chapter < account.Chapter)
            Registry.Player.OpenNextChapter(upTo: account.Chapter);
        Registry.Player.setCurMapId(account.Map);
        Registry.Player.setCurAreaId(
            account.Map == MapId.FirstChapter ? Player_in_area_id.area1 : Player_in_area_id.area0,
            isSaveNow: true
        );
    }

    /// <summary>Up to <see cref="LastLevelWithLentBow"/> the player needs no crossbow of his own.</summary>
    private static void PackCrossbow()
    {
        // The part from the first "_" on is taken over: a weapon "x_7" in hand gives "ak2_7". At
        // level 20 nothing is packed, at 21 the crossbow is. A weapon must be in hand at any
        // level, and above 20 its key must contain "_".
        string gun = Registry.Player.UsualWeapons.InHand!.Item.Key;
        if (Registry.Player.curLevel > LastLevelWithLentBow)
            Registry.Player.Bag.Items.Add(new CollectObj(Crossbow + gun[gun.IndexOf('_')..], 1));
    }

    /// <summary>
    /// Without a first follower the second isn't looked at. Each is saved twice, as a fighter and
    /// as the one chosen for his place.
    /// </summary>
    private static void TakeFollowers()
    {
        if (Registry.AssignedFollower is not { } first)
            return;
        SaveUtil.LoadFollowerKey();
        SaveUtil.saveNewFollowerFight($"{first.Who}");
        SaveUtil.SaveFollowerKey($"{first.Who}");
        if (Registry.AssignedSecondFollower is not { } second)
            return;
        SaveUtil.saveNewFollowerFight($"{second.Who}");
        SaveUtil.SaveSecondFollowerKey($"{second.Who}");
    }

    /// <summary>
    /// Each part of the player has its own save call. Whatever else Make comes to change needs its
    /// call here too, or the session's game won't load it.
    /// </summary>
    private static void Save()
    {
        SaveUtil.SavePlayerItemList();
        SaveUtil.SaveLevelAndChoices();
        SaveUtil.SaveVitals();
        SaveUtil.saveNormalWeaponList();
        SaveUtil.saveNormalEquipList();
        SaveUtil.saveEqBreakAbout();
        SaveUtil.savePetLvList();
        SaveUtil.savePetBreakAbout();
        SaveUtil.saveFollowerFightBreakInfo();
        SaveUtil.SaveShelterLevelAndSurvivors();
        SaveUtil.savePlayerStepAbout();
        SaveUtil.saveHonorPetAbout();
        SaveUtil.saveHonorStoneAbout();
        SaveUtil.saveHonorCoreAbout();
        SaveUtil.SavePlayerTalentList(Registry.Player.Talents.FirstColumn, col: 1);
        SaveUtil.SavePlayerTalentList(Registry.Player.Talents.SecondColumn, col: 2);
        SaveUtil.SavePlayerTalentList(Registry.Player.Talents.ThirdColumn, col: 3);
        SaveUtil.SavePlayerScienceList(Registry.Player.Research.Columns);
        SaveUtil.SaveGuildSkillList(Registry.Player.GuildSkills.Columns);
        Registry.Player.Pets.saveToLocal();
        Registry.Player.BodyTools.saveToLocal();
        Registry.Player.Kits.saveToLocal();
        Registry.Player.Cores.saveToLocal();
        Registry.Player.Mech.saveToLocal();
        Registry.Player.Wings.saveToLocal();
    }

    private static void TakeName(Session session, string name)
    {
        MyHttpUtil.updateDisplayName(name, opensShelterCard: false);
        // The player bears the name only once the server has accepted it; if that takes more than
        // a second of frames, the session fails.
        session.RunUntil(
            () => Registry.Player.playerName == name,
            mostSeconds: 1,
            $"the server accepts the name {name}"
        );
    }

    private static void JoinGuild(Session session, GuildRole role)
    {
        if (role == GuildRole.None)
            return;
        bool isOneOpen = session.AwaitReply(MyHttpUtil.getGuildData).Number("total") > 0; // without residents there is no guild yet
        // A member joins a guild that is already there. If there is none, he founds one just as a
        // leader does, and so goes through the steps below.
        if (role == GuildRole.Member && isOneOpen)
        {
            session.AwaitReply(MyHttpUtil.quickJoinGuild);
            return;
        }
        session.AwaitReply(tell => MyHttpUtil.createGuild(GuildName, tell));
        AwaitResidents(session, GuildMembers);
        // Set only after the four members have joined, so that the next two residents have to
        // apply. Together the two waits take 60 minutes of the server's time.
        session.AwaitReply(tell => MyHttpUtil.setGuildAutoReview(leaderDecides: Noted.Yes, tell));
        AwaitResidents(session, GuildApplicants);
    }

    /// <summary>One resident (a player whom the server plays) joins or applies every ten minutes.</summary>
    private static void AwaitResidents(Session session, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // The time passes in steps with a request after each, so that the server answers once
            // at every ten minutes.
            session.Skip(TimeSpan.FromMinutes(10));
            session.AwaitReply(MyHttpUtil.getGuildData);
        }
    }
}
