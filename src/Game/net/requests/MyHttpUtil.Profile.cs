using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const string NameRefused = "名称重复或者含有特殊字符！请重新输入";

    private const string PlayerColumns =
        "userid|base_info|equip_list|weapon_list|item_about_list_1|item_about_list_2|item_about_list_3|item_about_list|prop_info|pet_info"
        + "|follower_info|follower_info_2|bodyTool_info|player_skin|kit_info|ji_jia_list|wing_info|eq_break_info|core_info";

    /// <summary>
    /// Sends the player's whole profile, but only while he is at home and no raid goes on there. Returns whether the
    /// profile was sent.
    /// </summary>
    public static bool SendWholeProfile() => updateMyData();

    public static bool updateMyData()
    {
        var player = Registry.Player;
        bool isAtHome = player.getCurMapId() is MapId.Shelter or MapId.Camp && !Registry.IsVisiting;
        if (!isAtHome || Registry.ShelterRaid is { is_battle_ing: true })
            return false;
        if (Registry.Hud is { } hud)
            hud.reportInfoDelayTimeTip = Consts.SecondsUntilProfileIsSent;
        Ask(
            "user.savePlayerData",
            MyColumns(),
            success: null,
            error => LogFailure("更新数据失败 updateMyData error = ", error)
        );
        return true;
    }

    private static Dictionary<string, string> MyColumns()
    {
        var player = Registry.Player;
        SaveUtil.SavePlayerItemList();
        SaveUtil.saveNormalWeaponList();
        SaveUtil.saveNormalEquipList();
        player.Mech.saveToLocal();
        return new PublicProfile(player, Registry.Account).Columns();
    }

    public static JsonElement MyProfile() => WithAllItems(JsonSerializer.SerializeToElement(MyColumns()));

    public static void updateDisplayName(string name, bool opensShelterCard, bool isOpenCommunity = false) =>
        askForName(
            name,
            accepted: () =>
            {
                Registry.Player.playerName = name;
                SaveUtil.saveName();
                Registry.Hud?.closeRename();
                if (opensShelterCard)
                    Announce.To(() =>
                        Registry.ShelterWindows?.openMyBaseCityInfo(evenRightAfterAnother: true)
                    );
                SaveUtil.NoteServerKnowsName();
                Registry.IsPlayerNameless = false;
            }
        );

    /// <summary>Asks for a new name. The player is told when the server refuses it, or when no answer comes.</summary>
    /// <param name="accepted">Called when the server has granted the name, which isn't saved yet.</param>
    public static void askForName(string name, Action accepted, Action? failed = null)
    {
        SendName(
                name,
                isHis =>
                {
                    if (!isHis)
                    {
                        Refuse();
                        return;
                    }
                    HideSpinner();
                    accepted();
                },
                refused: Refuse
            )
            .Unreached(() =>
            {
                HideSpinner();
                ErrorLine.NoConnection();
                failed?.Invoke();
            });

        void Refuse()
        {
            Registry.Hud?.showErrTxt(NameRefused, seconds: 4);
            HideSpinner();
            failed?.Invoke();
        }
    }

    /// <param name="heard">Gets true when the name belongs to the player now, and false when another player has it.</param>
    private static Promise<JsonElement> SendName(string name, Action<bool> heard, Action refused) =>
        Ask(
            "user.savePlayerData",
            Fields(("keys", "displayName"), ("displayName", name)),
            data => heard(data.Text("ok") != "False"),
            _ => refused()
        );

    /// <summary>Sends how the player's name looks to others.</summary>
    public static void updatePlayerTitle() => SendProfile("nameFlag", Registry.Player.Titles.NameFlags());

    public static void updatePlayerStep() => SendProfile("playerStep", Text(Registry.Player.OwnRank.Number));

    /// <summary>Reports the player's rank.</summary>
    public static void UploadOwnRank() => updatePlayerStep();

    /// <summary>
    /// Asks for another player's profile. A failure shows a message; <paramref name="errorCallback"/> is never called.
    /// </summary>
    public static void getPlayerData(
        string playerId,
        Action<JsonElement> resultCallback,
        Action<GetResultError>? errorCallback = null,
        Action? failed = null
    ) =>
        Ask(
                "game.getOtherPlayerData",
                Fields(("keys", PlayerColumns), ("userid", playerId)),
                data => resultCallback(WithAllItems(data)),
                ShowNetworkError
            )
            .WhenFailed(failed);

    private static JsonElement WithAllItems(JsonElement profile)
    {
        if (!profile.Has("item_about_list_1"))
            return profile;
        var whole = profile.Deserialize<JsonObject>()!;
        whole["item_about_list"] = string.Join(
            '|',
            new[] { "item_about_list_1", "item_about_list_2", "item_about_list_3" }
                .Where(list => profile.Has(list))
                .Select(list => profile.Text(list))
        );
        return JsonSerializer.SerializeToElement(whole);
    }

    public static void getPlayerSkinData(
        string playerId,
        Action<JsonElement> resultCallback,
        Action? failed = null
    ) =>
        Ask(
                "game.getOtherPlayerData",
                // s_s_info: the names of the player's survivors
                Fields(("keys", "show_pet_info|displayName|skin_info|s_s_info|"), ("userid", playerId)),
                resultCallback,
                ShowNetworkError
            )
            .WhenFailed(failed);
}
