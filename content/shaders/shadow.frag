#version 330 core

// The soft spot below a figure. Worked out, not looked up: shadows cover half of a crowded field.
in vec2 pageSpot;        // from the middle of the shadow, its edge being 1
in vec4 light;

out vec4 color;

void main()
{
    float away = length(pageSpot);
    color = light * max(min(1.0 - 0.14 * away, 1.72 * (1.0 - away)), 0.0);
}
