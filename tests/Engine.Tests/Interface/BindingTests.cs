/*
 * Checks how a layout's widgets get into the fields of its owner component. A test builds a layout
 * with Build, asks Layouts.Owner for the component that the window names as its owner, and
 * compares the fields with the widgets. Fields are matched by name with the ids in the layout, so
 * the two must be changed together.
 */
namespace Engine.Tests;

public class BindingTests : InterfaceTest
{
    public sealed class Row : Component
    {
        public Label name;
        public SceneObject mark;
    }

    public sealed class Owner : Component
    {
        public SceneObject window,
            rowPb;
        /// <summary>
        /// Nullable, so it stays null when the layout has no such widget and isn't reported as
        /// missing.
        /// </summary>
        public SceneObject? madeLater;
        public Button[] tabs;
        /// <summary>
        /// The layout has only a Label of this name. The field still gets a Button, on the same
        /// object as the label.
        /// </summary>
        public Button title;

        [Count(3)]
        public Image[] stars;
        public Label notDrawnYet;
        /// <summary>
        /// Not a widget but another owner, whose own field leads back to this one.
        /// </summary>
        public OtherOwner otherOwner;
    }

    public sealed class OtherOwner : Component
    {
        public Owner owner;
        public Label also;
    }

    public sealed class Twins : Component
    {
        public Grid grid;
        public SceneObject uiGrid,
            beside;
        public Button ok;
        public Label ok_txt;
    }

    [Fact]
    public void A_widget_can_have_several_ids_and_its_caption_and_veil_can_have_ids_too()
    {
        // One id can hold several names separated by spaces, and each fills a field of its own.
        Build(
            "<Window owner='Twins' veil='.5' veilid='beside'><Grid id='grid uiGrid'/><Button id='ok' caption='ok_txt'/></Window>"
        );
        var owner = World.Interface.Layouts.Owner<Twins>();
        Assert.Same(owner.grid.Object, owner.uiGrid);
        Assert.Same(owner.ok.Caption, owner.ok_txt);
        Assert.NotNull(owner.beside.Get<Button>().VeilOf);
    }

    private const string Layout = """
        <Window id="window" owner="Owner">
          <Button id="tabs" size="40 40"/><Button id="tabs" size="40 40"/>
          <Label id="title" text="背包"/>
          <Template id="rowPb" component="Row" template="yes" size="80 20"><Label id="name" text="一"/><Panel id="mark" hidden="yes"/></Template>
        </Window>
        """;

    private Owner Bound()
    {
        Build(Layout);
        return World.Interface.Layouts.Owner<Owner>();
    }

    [Fact]
    public void Fields_get_the_widgets_of_the_same_name_and_missing_widgets_get_stand_ins()
    {
        var owner = Bound();
        Assert.Equal("window", owner.window.Name);
        Assert.Equal(2, owner.tabs.Length);
        Assert.Equal("背包", owner.title.Object.Get<Label>().Text);
        Assert.Null(owner.madeLater);
        Assert.Equal(3, owner.stars.Length);
        owner.notDrawnYet.Text = "works";
        Assert.False(owner.notDrawnYet.Object.ActiveInHierarchy);
        Assert.Same(owner, owner.otherOwner.owner);
        Assert.Equal(["Owner.stars", "Owner.notDrawnYet", "OtherOwner.also"], World.Interface.Layouts.Missing);
    }

    [Fact]
    public void Each_copy_of_a_template_has_widgets_of_its_own()
    {
        var owner = Bound();
        var first = owner.rowPb.Clone(owner.window).Get<Row>();
        var second = owner.rowPb.Clone(owner.window).Get<Row>();
        // Writing to one copy must leave the other with the template's text.
        second.name.Text = "二";
        Assert.Equal("一", first.name.Text);
        Assert.True(second.name.Object.ActiveInHierarchy);
        Assert.Same(second.Object, second.mark.Parent);
    }
}
