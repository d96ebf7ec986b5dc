/*
 * Holds the player's household habits in three ordered lists, and works through one of them when a
 * part of the day begins. The constructor builds the shared helpers first, then the habits, which
 * all act through the same hands. Before each habit its name goes to Gains, so that whatever the
 * habit brings is booked under it. LifeRun makes a new household each day, because the habits hold
 * on to that day's test player.
 */
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Everything that the player does at home: in the morning, between fights and in the evening.</summary>
internal sealed class Homebody
{
    private readonly Hands _hands;
    private readonly Deeds _deeds;
    private readonly Gains _gains;
    private readonly Habit[] _mornings,
        _betweenFights,
        _evenings;

    public Homebody(Session session, TestPlayer player, Gains gains)
    {
        var hands = _hands = new(session, player);
        _gains = gains;
        var deeds = _deeds = new(hands, player);
        var dots = new RedDots(hands, deeds);
        var (features, expedition) = (new FeatureList(hands), new Expedition(hands, player));
        var (parcels, talents, rounds) = (new Parcels(hands), new Talents(hands), new AmmunitionSupply(hands));
        var (follower, pets, accessories) = (new FollowerGear(hands), new Pets(hands), new Accessories(hands));
        var (fittings, growth) = (new Fittings(hands), new Growth(hands, deeds));
        var oldGear = new OldGear(hands, player, follower);
        var medicine = new Medicine(hands);
        var (shelter, laboratory) = (new ShelterWorks(hands), new Laboratory(hands));
        // The order matters, since habits use what earlier ones have brought in or left over. Some
        // stand in the list twice and are the same object both times: parcels are seen to before
        // and after the shopping, and rounds and fittings again later on.
        _mornings =
        [
            new NamePlate(hands),
            new IdleHaul(hands),
            new Newcomers(hands),
            new Errands(hands, features, deeds, gains, Errands.All),
            dots,
            parcels,
            new Shopping(hands, features),
            parcels,
            rounds,
            new GuildHouse(hands), // the shelter comes last, since it uses up all materials
            laboratory,
            shelter,
            oldGear,
            follower,
            pets,
            fittings,
            new Cores(hands),
            growth,
            talents,
            accessories,
            medicine,
            rounds,
            new Visits(hands, player, features),
            new Rescues(hands, player, features, deeds),
            new Archery(hands, features, deeds, expedition),
            new Outings(hands, features, deeds, expedition, rounds, gains),
            new MechBattles(hands, features, expedition),
            new Headquarters(hands, features, expedition),
            new Flights(hands, features),
            new MechForge(hands),
            fittings,
            new Wings(hands, deeds),
        ];
        // A short list, since it is repeated before each chapter and its time counts as part of
        // the chapter's. The laboratory stays ahead of the shelter, which uses up the materials.
        _betweenFights = [parcels, oldGear, talents, rounds, medicine, laboratory, shelter, new Bed(hands)];
        _evenings =
        [
            new Motorcycle(hands),
            new Errands(hands, features, deeds, gains, Errands.Quests),
            dots,
            parcels,
            follower,
            pets,
            growth,
            accessories,
            rounds,
            laboratory,
            shelter,
            new Collection(hands),
        ];
    }

    public void BeginDay() => SeeTo(_mornings);

    public void GetReady() => SeeTo(_betweenFights);

    public void EndDay() => SeeTo(_evenings);

    public void DoAllInWindow() => _deeds.DoAllInWindow();

    public void GoHome() => _hands.GoHome();

    private void SeeTo(IEnumerable<Habit> habits)
    {
        foreach (var habit in habits)
        {
            // The class name is the key in the reports and in Fruitful, so renaming a habit
            // changes both.
            _gains.Doing = habit.GetType().Name;
            habit.SeeToIt();
        }
    }
}
