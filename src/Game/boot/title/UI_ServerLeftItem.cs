namespace EmberWilds;

/// <summary>A tab of the server list.</summary>
public partial class UI_ServerLeftItem : Component
{
    private const int ServersOfTab = 10;

    public Label step_name_lbl;
    public SceneObject select_shine;
    public int curIdx;

    protected override void Start() => Object.OnClick(select_this);

    /// <summary>
    /// <paramref name="step"/> is the tab's number from 1, or 0 for the servers on which the player has a
    /// role.
    /// </summary>
    public void init(int step)
    {
        this.curIdx = step;
        select_shine.Active = false;
        int last = step * ServersOfTab;
        step_name_lbl.Text = step == 0 ? "我的服务器" : $"废土{last - ServersOfTab + 1}-{last}区";
    }

    public void select_this(SceneObject? button = null)
    {
        if (Registry.ChosenServerTab is { Exists: true } last)
            last.select_shine.Active = false;
        select_shine.Active = true;
        Registry.ChosenServerTab = this;
        Registry.TitleScene?.showServerStep(curIdx);
    }
}
