namespace Engine;

/// <summary>What the list knows of each widget, also of those that are gone and only fade.</summary>
internal sealed partial class WidgetList
{
    public struct Entry
    {
        /// <summary>A <see cref="DrawingOrder"/>.</summary>
        public long Order;
        public Widget? Widget;
        public TouchArea? Touch;

        /// <summary>The panel that darkens what lies behind it here; null for every other widget.</summary>
        public Panel? VeilOf;
        public Matrix3x2 Place;
        public float Alpha;

        /// <summary>That part of its scale which passes with a motion.</summary>
        public float Zoom;

        /// <summary>0 = its own colours, 1 = all white.</summary>
        public float Flash;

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
