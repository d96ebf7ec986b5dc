namespace Engine;

/// <summary>What the list knows of each widget, also of those that are gone and only fade.</summary>
internal sealed partial class WidgetList
{
    public struct Entry
    {
        public long Order;
        public Widget? Widget;
        public TouchArea? Touch;
        public Panel? VeilOf;
        public Matrix3x2 Place;
        public float Alpha,
            Zoom,
            Flash;

        /// <summary>The widget's turn after everything below it.</summary>
        public bool IsDrawnOverChildren;
        public Box? Clip;

        /// <summary>One number for all widgets of a panel.</summary>
        public readonly long PanelOrder => DrawingOrder.PanelOf(Order);

        /// <summary>Of a window that is hidden already, and fades.</summary>
        public readonly bool IsFadingOut => (Order & DrawingOrder.Going) != 0;
    }

    /// <summary>A window that was just hidden or destroyed, as it was shown last: its owner may have emptied it already.</summary>
    /// <param name="IsStillShown">It is shown elsewhere by now, or shows something else.</param>
    public readonly record struct Fading(
        SceneObject Object,
        bool IsStillShown,
        SceneObject? Parent,
        Entry[] Shown,
        float ShareLeft
    );
}
