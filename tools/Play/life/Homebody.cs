using EmberWilds.Rehearsal;

namespace Play;

/// <summary>What he does at home, in this order.</summary>
internal sealed class Homebody
{
    private readonly Hands _hands;
    private readonly RedDots _dots;
    private readonly Gains _gains;
    private readonly Habit[] _mornings,
        _betweenFights,
        _evenings;

    public Homebody(Session session, TestPlayer player, Gains gains)
    {
        var hands = _hands = new(session, player);
        _gains = gains;
        _dots = new(hands, player);
        var (features, expedition) = (new FeatureList(hands), new Expedition(hands, player));
        var (parcels, oldGear, talents, rounds) = (
            new Parcels(hands),
            new OldGear(hands),
            new Talents(hands),
            new Rounds(hands)
        );
        var (follower, pets, accessories) = (new FollowerGear(hands), new Pets(hands), new Accessories(hands));
        var (shelter, laboratory) = (new ShelterWorks(hands), new Laboratory(hands));
        _mornings =
        [
            new NamePlate(hands),
            new IdleHaul(hands),
            shelter,
            laboratory,
            new Neighbours(hands, _dots),
            new GuildHouse(hands),
            _dots,
            parcels,
            follower,
            oldGear,
            new Benches(hands, features),
            new Shopping(hands, features),
            pets,
            new Steps(hands),
            talents,
            accessories,
            rounds,
            new Outings(hands, features, expedition),
            new Headquarters(hands, features, expedition),
            new Devices(hands),
            new Cores(hands),
        ];
        _betweenFights = [parcels, oldGear, talents, rounds, new Bed(hands)];
        _evenings = [new Motorcycle(hands), parcels, follower, _dots, pets, accessories, shelter, laboratory];
    }

    public void BeginDay() => SeeTo(_mornings);

    public void GetReady() => SeeTo(_betweenFights);

    public void EndDay() => SeeTo(_evenings);

    public void SeeToWindow() => _dots.SeeToWindow();

    public void GoHome() => _hands.GoHome();

    private void SeeTo(IEnumerable<Habit> habits)
    {
        foreach (var habit in habits)
        {
            _gains.Doing = habit.GetType().Name;
            habit.SeeToIt();
        }
    }
}
