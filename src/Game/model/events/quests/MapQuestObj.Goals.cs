/*
 * Exposes the two MapGoal objects in _goals as numbered properties, where suffix 1 is index 0.
 * Nothing is stored here, so a write changes the goal that the rest of the class uses; the screen
 * follows only at the next updateProTxt.
 */
namespace EmberWilds;

public partial class MapQuestObj
{
    public int curCount_1
    {
        get => _goals[0].Count;
        set => _goals[0].Count = value;
    }
    public int curCount_2
    {
        get => _goals[1].Count;
        set => _goals[1].Count = value;
    }
    /// <summary>
    /// A goal is open while its count is below this, so lowering it to the count makes the next
    /// updateProTxt pay an unpaid goal.
    /// </summary>
    public int tarCount_1
    {
        get => _goals[0].Target;
        set => _goals[0].Target = value;
    }
    public int tarCount_2
    {
        get => _goals[1].Target;
        set => _goals[1].Target = value;
    }
    public string tarItemKey_1
    {
        get => _goals[0].Key;
        set => _goals[0].Key = value;
    }
    public string tarItemKey_2
    {
        get => _goals[1].Key;
        set => _goals[1].Key = value;
    }
    public CollectObj? tarItem1
    {
        get => _goals[0].Item;
        set => _goals[0].Item = value;
    }
    public CollectObj? tarItem2
    {
        get => _goals[1].Item;
        set => _goals[1].Item = value;
    }
    public string dan_wei_1
    {
        get => _goals[0].Unit;
        set => _goals[0].Unit = value;
    }
    public string dan_wei_2
    {
        get => _goals[1].Unit;
        set => _goals[1].Unit = value;
    }
    /// <summary>
    /// Means paid, not just collected: setting it to true beforehand keeps updateProTxt from
    /// paying.
    /// </summary>
    public bool isOver1
    {
        get => _goals[0].IsPaid;
        set => _goals[0].IsPaid = value;
    }
    public bool isOver2
    {
        get => _goals[1].IsPaid;
        set => _goals[1].IsPaid = value;
    }
}
