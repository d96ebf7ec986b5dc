/*
 * Makes a run for each pet in the item table, and for each changed form of pet1. Keep puts the pet
 * into a slot, then checks in turn that it follows, that it fetches an item and, for the few in
 * WithSpecialSkill, that its skill hurts a monster.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Checks that every pet follows the player and fetches items, and that a special skill does damage.</summary>
internal static class PetRuns
{
    private const int ChangedForms = 3;
    private static readonly string[] WithSpecialSkill = ["pet19", "pet20", "pet21"];

    public static IEnumerable<Run> All(SessionSetup setup)
    {
        var pets = Fights
            .Rows("Item")
            .Where(item => item["type"] == $"{ItemKind.Pet}")
            .Select(item => item["pb_key"]);
        // Several rows of the table may share a key; names of runs would repeat without Distinct.
        foreach (string pet in pets.Distinct())
            yield return new Run(pet, setup, trial => Keep(trial, pet, form: PetForm.Unchanged));
        foreach (int form in Enumerable.Range(1, ChangedForms))
            yield return new Run($"pet_form_{form}", setup, trial => Keep(trial, "pet1", form));
    }

    private static void Keep(Trial trial, string name, int form)
    {
        var arena = trial.EnterArena();
        var item = new CollectObj(GradedKey.Of(name, Rarity.Red), 1) { FormOfPet = form };
        // The item goes into the bag before the slot, and PetActor is read only after that.
        trial.Session.Player.Bag.Items.Add(item);
        trial.Session.Player.Pets.PutIntoSlot(item, slot: 0);
        var pet = Registry.PetActor!;
        AllyRuns.Lead(trial, pet);
        Fetch(trial, pet);
        if (WithSpecialSkill.Contains(name))
            Strike(trial, arena, pet);
    }

    private static void Fetch(Trial trial, V_Pet pet)
    {
        var session = trial.Session;
        var dropper = session.World.Scenes.Make("dropper");
        dropper.Position = AllyRuns.Feet + new Vector2(-3, 0);
        Util.dropOneItem(dropper, new CollectObj(ItemKey.HandgunBullets, 1));
        session.RunUntil(() => pet.tarItem != null);
        // Held on to, since the pet's own target may change while the item is being picked up.
        var thing = pet.tarItem!;
        session.RunUntil(() => thing.isPicking);
        dropper.Destroy();
    }

    private static void Strike(Trial trial, Arena arena, V_Pet pet)
    {
        // The monsters appear half a second before pet_s_skill_tip has passed, counted from here:
        // with 10, after 9.5 s. The picture follows 1.4 s later, 0.9 s past that time.
        trial.Session.Run(pet.pet_s_skill_tip - 0.5f);
        var monsters = AllyRuns.Surround(arena, count: 8, distance: 2.5f);
        trial.Player.Temper = Temper.Watches;
        trial.Player.PlayFor(seconds: 1.4f);
        trial.TakePicture("special");
        // One hurt monster out of the eight is enough.
        trial.Expect(
            () => monsters.Exists(AllyRuns.IsHurt),
            withinSeconds: 15,
            otherwise: "its special skill hurts nobody"
        );
        Fights.Win(trial);
    }
}
