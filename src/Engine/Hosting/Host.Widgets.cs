namespace Duskfable.Engine.Hosting;

/// <summary>The canvases' part of a frame.</summary>
public sealed partial class Host
{
    /// <summary>
    /// Presses and releases the button of this name in the next frame, as a finger would. One that is missing, switched off or covered
    /// is an error line.
    /// </summary>
    public void Click(string button) => Touches.Click(button);

    partial void RaiseWidgetEvents() => Touches.Update();
    partial void LayOutWidgets() => Canvas.LayOutAll();
}
