/*
 * Checks how EventManager handles listeners with different arguments, double entries and listeners
 * that leave during an event. The listeners write to _heard, so the tests see both who was called
 * and in which order.
 */
namespace EmberWilds.Tests;

public sealed class EventBusTests
{
    private readonly EventManager _events = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void A_listener_is_ignored_if_its_arguments_differ_from_those_of_the_first_listener()
    {
        Action plain = () => _heard.Add("plain");
        Action<int> number = n => _heard.Add($"{n}");
        _events.AddEventListener("bell", plain);
        _events.AddEventListener("bell", number);
        _events.TriggerEvent("bell");
        _events.TriggerEvent("bell", 3);
        Assert.Equal(["plain"], _heard);

        // Removing the last listener frees the name, and the next one may bring other arguments.
        _events.RemoveEventListener("bell", plain);
        _events.AddEventListener("bell", number);
        _events.TriggerEvent("bell", 3);
        Assert.Equal(["plain", "3"], _heard);
    }

    [Fact]
    public void A_listener_who_leaves_during_an_event_lets_the_others_hear_it()
    {
        // The variable needs a value first, because the lambda refers to itself in order to
        // unsubscribe.
        Action once = null!;
        once = () =>
        {
            _heard.Add("once");
            _events.RemoveEventListener("bell", once);
        };
        Action always = () => _heard.Add("always");
        _events.AddEventListener("bell", once);
        _events.AddEventListener("bell", always);
        // Double entries count separately: added twice and removed once, the listener still hears
        // each event once.
        _events.AddEventListener("bell", always);
        _events.RemoveEventListener("bell", always);
        _events.TriggerEvent("bell");
        _events.TriggerEvent("bell");
        Assert.Equal(["once", "always", "always"], _heard);
    }
}
