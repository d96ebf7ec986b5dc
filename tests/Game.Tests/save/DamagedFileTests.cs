/*
 * Plays the game with damaged save files and checks that the player still gets in and is told what
 * was lost. One test lets DamagedStarts spoil the files by seed. The other damages two records by
 * hand, kills and restarts the session, and follows both answers to the question which save to
 * keep.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class DamagedFileTests
{
    /// <summary>Each seed damages the files in another way. To try more seeds, run <c>Play damage</c>.</summary>
    [Fact]
    public void A_player_whose_files_are_damaged_comes_into_the_game_and_reads_what_is_wrong()
    {
        using var starts = new DamagedStarts(Account.Camp);
        for (int seed = 1; seed <= 6; seed++)
        {
            var start = starts.Play(seed);
            Assert.True(
                start.Faults.Count == 0,
                $"seed {seed}, {start.Damage}: {start.Said} {string.Join("\n", start.Faults)}"
            );
        }
    }

    [Theory]
    [InlineData("saveChoiceYesBtn", true)]
    [InlineData("saveChoiceNoBtn", false)]
    public void The_copy_on_the_server_is_not_replaced_before_the_player_has_chosen_a_save(
        string answer,
        bool isWhole
    )
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, StaysAtTitle = true });
        session.Enter();
        int things = session.Player.Bag.Items.Count;
        // Puts the whole save on the server before the damage, so that the answer saveChoiceYesBtn
        // has something to bring back.
        MyHttpUtil.UploadSave();
        session.Run(0.1f);
        const string BagKey = "p_c_itemList";
        string bag = Registry.SavePrefix + BagKey;
        var store = session.World.Preferences;
        string whole = store.Get(bag);
        store.Set(bag, whole[..40]);
        store.Delete($"{Registry.SavePrefix}talent_col_1");
        // The note names only the bag, while the title must list the talents (天赋) as well, so
        // their loss has to be found from the missing record.
        store.Set(Preferences.DamageKey, Preferences.DamageNote(found: "today", [bag]));
        session.Kill();

        session.Restart();
        session.Tap("enter_btn");
        session.RunUntil(() => Registry.TitleScene!.saveChoiceMain.Active);
        Assert.EndsWith("受损内容：天赋、背包", Registry.TitleScene!.saveChoiceTxt.Text);
        Assert.Equal(["10级", "10级"], Registry.TitleScene!.saveChoiceGames.Select(game => game.level.Text));
        int uploads = Uploads();
        // While the choice is open this upload must send nothing, or the damaged save would
        // overwrite the whole copy.
        MyHttpUtil.UploadSave();
        session.Run(0.1f);
        Assert.Equal(uploads, Uploads());

        session.Tap(answer);
        session.RunUntil(() => Entrance.HasArrived);
        Assert.Equal(isWhole, session.Player.Bag.Items.Count == things);
        MyHttpUtil.UploadSave();
        session.Run(0.1f);
        Assert.Equal(uploads + 1, Uploads());

        store = session.World.Preferences;
        // The save that the player didn't choose is still stored
        Assert.Equal(!isWhole, store.Get(Assert.Single(StoredSaves.All).Slot + BagKey) == whole);
        // Adding no keys to the note must leave no loss behind, as the choice has settled the
        // damage.
        store.Set(Preferences.DamageKey, Preferences.AddToDamageNote(store.Get(Preferences.DamageKey), []));
        Assert.Empty(SaveDamage.Losses());

        int Uploads() => session.Server.Requests.Count(request => request == "user.savePlayerBigData");
    }
}
