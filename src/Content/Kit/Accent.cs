namespace Duskfable.Content;

/// <summary>The colours of buttons and of the sheets below lit paper. Quiet ones are for all but the main action.</summary>
public enum Accent { Quiet, Ember, Gold, Jade, Red }
